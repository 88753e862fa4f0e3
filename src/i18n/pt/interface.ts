/*
 * Holds the Portuguese text for the first-run screens: language choice, consent to the legal
 * terms, the welcome with its short feature list, and the start or skip of the tutorial. Entries
 * are keyed by their English text, and some are sentence fragments meant to sit beside other text.
 */
import type { Language } from "../../core/text";

/**
 * Entries starting with ": " continue a label shown before them, so the colon and space must
 * survive in the value: after "Combate" the line reads "Combate: enfrente monstros por ouro, XP e
 * equipamentos". "Boas-vindas a" likewise expects a name after it, and avoids the gendered
 * "Bem-vindo". In "Passo {0} de {1}" the numbered slots must be kept; with 2 and 9 it reads "Passo
 * 2 de 9". The age of 13 is part of both the key and the value. Combat also appears in the nav
 * section of the index, so a new wording belongs in both places.
 */
export default {
  interface: {
    Language: "Idioma",
    "Privacy Policy": "Política de Privacidade",
    "Terms of Service": "Termos de Serviço",
    "Terms and Privacy": "Termos e Privacidade",
    "Please read the Terms of Service and Privacy Policy before you continue.":
      "Leia os Termos de Serviço e a Política de Privacidade antes de continuar.",
    "I'm 13 or older and agree to the Terms of Service and Privacy Policy":
      "Tenho 13 anos ou mais e aceito os Termos de Serviço e a Política de Privacidade",
    "You can switch any time in Settings": "Você pode trocar quando quiser em Ajustes",
    "Welcome to": "Boas-vindas a",
    "Your character keeps progressing even while you're away.":
      "Seu personagem continua progredindo mesmo quando você está fora.",
    "Get started": "Começar",
    ": mine, woodcut, fish, cook, smith and more": ": minere, corte lenha, pesque, cozinhe, forje e mais",
    ": fight monsters for gold, XP, and gear": ": enfrente monstros por ouro, XP e equipamentos",
    ": manage your inventory and equipped gear": ": cuide do seu inventário e dos seus equipamentos",
    ": unlock new zones, and visit Vael for pets, the forge, and more":
      ": desbloqueie novas zonas e visite Vael para achar mascotes, a forja e mais",
    "Start Tutorial": "Iniciar tutorial",
    "Skip Tutorial": "Pular tutorial",
    "Step {0} of {1}": "Passo {0} de {1}",
    Combat: "Combate",
  },
} satisfies Partial<Language>;
