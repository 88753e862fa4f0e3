import type { Language } from "../../core/text";

export default {
  tutorial: {
    "Let's learn the basics. Tap <b>Skills</b> to see what you can train.":
      "기본부터 배워 봅시다. <b>스킬</b>을 눌러 무엇을 수련할 수 있는지 보세요.",
    "Open <b>Mining</b>.": "<b>채광</b>을 여세요.",
    "Tap <b>Copper Vein</b> to start mining. Grab at least one Copper Ore.":
      "<b>Copper Vein</b>을 눌러 채광을 시작하세요. Copper Ore를 하나 이상 캐면 됩니다.",
    "Mining Copper Ore... just wait a moment.": "Copper Ore 채광 중... 잠시만 기다리세요.",
    "Nice! Tap <b>Skills</b> to head back.": "좋아요! <b>스킬</b>을 눌러 돌아가세요.",
    "Open <b>Smithing</b>.": "<b>대장기술</b>을 여세요.",
    "Tap <b>Copper Bar</b>, then <b>Craft</b>. Each bar levels up your Smithing.":
      "<b>Copper Bar</b>를 누른 다음 <b>제작</b>을 누르세요. 하나 만들 때마다 대장기술이 늡니다.",
    "Smithing Copper Bars... keep going until Smithing hits level 3.":
      "Copper Bar 제련 중... 대장기술이 레벨 3이 될 때까지 계속하세요.",
    "Level 3! Now tap <b>Copper Blade</b>, then <b>Craft</b>, to forge a weapon.":
      "레벨 3입니다! 이제 <b>Copper Blade</b>를 누른 다음 <b>제작</b>을 눌러 무기를 만드세요.",
    "Forging your Copper Blade...": "Copper Blade 벼리는 중...",
    "Open your <b>Items</b>.": "<b>아이템</b>을 여세요.",
    "Tap <b>Melee</b> to auto-equip your best melee gear.":
      "<b>근접</b>을 누르면 가장 좋은 근접 장비가 자동으로 장착됩니다.",
    "Now some food for battle. Tap <b>Skills</b>.": "이제 싸우면서 먹을 음식 차례입니다. <b>스킬</b>을 누르세요.",
    "Open <b>Fishing</b>.": "<b>낚시</b>를 여세요.",
    "Tap <b>Minnow</b> to catch a Raw Minnow.": "<b>Minnow</b>를 눌러 Raw Minnow를 낚으세요.",
    "Fishing... wait for a Raw Minnow.": "낚시 중... Raw Minnow가 낚일 때까지 기다리세요.",
    "Tap <b>Skills</b> again.": "<b>스킬</b>을 다시 누르세요.",
    "Open <b>Cooking</b>.": "<b>요리</b>를 여세요.",
    "Cook your <b>Minnow</b> into food you can eat in combat.":
      "<b>Minnow</b>를 요리해 전투 중에 먹을 음식을 만드세요.",
    "Cooking your Minnow...": "Minnow 요리 중...",
    "You start in <b>Verdant Meadows</b>. Head to <b>Combat</b> to fight its monsters.":
      "<b>푸른 초원</b>에서 시작합니다. <b>전투</b>로 가서 이곳의 몬스터와 싸우세요.",
    "Pick the <b>Chicken</b> to face it.": "<b>닭</b>을 골라 상대하세요.",
    "Tap <b>Fight</b> and you're on your way. Good luck!": "<b>싸우기</b>를 누르면 준비 완료입니다. 행운을 빕니다!",
  },
} satisfies Partial<Language>;
