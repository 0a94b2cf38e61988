using System.Collections;

namespace Veltrane.Hosting;

/// <summary>Covers the screen with a card for three seconds.</summary>
sealed class AdsStandIn(StandInAnswers answers) : IRewardedAds
{
    const float Seconds = 3;

    public void Show(Action<AdEnd> onEnd) =>
        answers.Give(
            nameof(Show),
            answer =>
            {
                if (answer == ServiceAnswer.Success)
                {
                    ZVCScenManager.GetScenManager()!.StartRoutine(Play(onEnd));
                }
                else
                {
                    onEnd(answer == ServiceAnswer.Failure ? AdEnd.NotLoaded : AdEnd.NotShown);
                }
            }
        );

    static IEnumerator Play(Action<AdEnd> onEnd)
    {
        var card = ZVCAssetResourceManager
            .OpenResource<Layout>("ab_ui_zvm_ui_popup_ok_cancel_box", "ZVM_UI_AD_CARD", false)!
            .GetAsset<Layout>()!
            .Create(ZVCUIManager.GetUIBaseRect(ZVCUIManager.eUIBaseRect.UIOverlay));
        yield return Wait.Seconds(Seconds);
        card.Destroy();
        onEnd(AdEnd.Watched);
    }
}
