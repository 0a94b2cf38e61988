/*
 * Supplies the pages for toasts, announcements, warnings, completion effects, captions, character
 * messages and the guide. Each entry holds a delegate that opens its message once the frame is up.
 * Some give a settling time of their own in place of 0.6, such as 5 for the ticker. Gains and Say
 * build what the toast and the character messages show.
 */
using static Veltrane.Client.ZVCUIComCaption;

namespace Veltrane.Gallery;

// What tells something, and goes by itself or at a touch.
sealed partial class OpenedPage
{
    static IEnumerable<OpenedPage> Messages() =>
        [
            new("TOAST", static () => ZVCPopupMessageToastSimple.Instance!.Open(Gains()), 0.8f),
            new("TICKER", static () => ZVCUIPopupMessageServer.Announce("The harbour closes at midnight. Take the last ferry."), 5),
            new("WARNING", static () => ZVCPopupWarning.Instance!.Open(Text("SI_DP_WARNING"))),
            new("CITY", static () => ZVCUICompleteEffect.Instance!.OpenCityOpened()),
            new("SKILL_UP", static () => ZVCUICompleteEffect.Instance!.OpenSkillUpgrade(Skill(2), Skill(3))),
            new("HOLD", static () => ZVCUIHoldLoading.Instance!.Open(Screen.Size / 2, 1)),
            new(
                "CAPTIONS",
                static () =>
                {
                    // Both captions go to the same overlay, which is switched off last, so that
                    // both are open before it stops.
                    var captions = ZVCUIManager.ZVCUIOverlayCaption!;
                    captions.OpenCaption("Maren: Where are your exits?", 1);
                    captions.OpenCaption("Vesper: Behind me. All of them.", 2);

                    // It looks for voices that have ended, and nobody speaks.
                    captions.Enabled = false;
                }
            ),
            new(
                "CAPTION_OF_FILM",
                static () => ZVCUIManager.ZVCUIOverlayCaption!.OpenCaption([new CaptionDataTime("The last ferry, 23:40.", 0, 0, 60)])
            ),
            new("CHARACTER", static () => Say(displayTime: 60)),
            new("CHARACTER_WAITING", static () => Say(displayTime: 0)),
            new("GUIDE", static () => ZVCUIPopUpGuide.Instance!.Open()),
            new("GUIDE_ARTICLE", static () => ZVCUIPopUpGuide.Instance!.Open("ARTICLE_SYSTEM_UNIT_LIST"), 1),
            new("GUIDE_STATS", static () => ZVCUIPopUpGuide.Instance!.Open("ARTICLE_UNIT_STATS"), 1),
        ];

    /// <summary>
    /// Builds a new reward at each call, with one unit and up to three items of the player's
    /// inventory; fewer items there simply make a shorter list.
    /// </summary>
    static ZVMRewardData Gains()
    {
        var gains = new ZVMRewardData { unitDataList = [Unit("SUNA")] };
        gains.miscItemDataList.AddRange(GalleryPlayer.User.m_InventoryData.MiscItems.Values.Take(3));
        return gains;
    }

    /// <summary>
    /// The two callers differ only in the time: 60 is far longer than the 0.6 that the page takes
    /// to settle, while 0 opens the message without a display time.
    /// </summary>
    static void Say(float displayTime) =>
        ZVCUIOverlayCharMessage.Instance!.Open(
            ZVMUnitManager.GetUnitTempletBase("ZVM_UNIT_MAREN"),
            "Drag a card onto the lane when the supply pays for it.",
            displayTime,
            null
        );
}
