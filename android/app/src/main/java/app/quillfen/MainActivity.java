package app.quillfen;

import android.content.Intent;
import android.webkit.WebSettings;
import com.getcapacitor.BridgeActivity;
import ee.forgr.capacitor.social.login.SocialLoginPlugin;

public class MainActivity extends BridgeActivity {

    /** In percent. The page's texts grow with the phone's; above this they run into each other. */
    private static final int LARGEST_TEXT = 115;

    @Override
    protected void load() {
        super.load();
        WebSettings settings = bridge.getWebView().getSettings();
        settings.setTextZoom(Math.min(settings.getTextZoom(), LARGEST_TEXT));
    }

    /** Google may ask for consent in a window of its own. The sign-in waits until it is told of the answer. */
    @Override
    protected void onActivityResult(int requestCode, int resultCode, Intent data) {
        super.onActivityResult(requestCode, resultCode, data);
        if (bridge != null && bridge.getPlugin("SocialLogin").getInstance() instanceof SocialLoginPlugin signIn) {
            signIn.handleGoogleLoginIntent(requestCode, data);
        }
    }
}
