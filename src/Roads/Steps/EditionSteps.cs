/*
 * Brings up windows and behaviour that the local game would not show by itself. Some steps set
 * static flags or tags, which outlast the step; OfferRegions sets one that ForgetRegions clears.
 * Others open a window directly, or hand a made-up packet to the lobby's handlers as if the server
 * had sent it. Place creates a layout from a bundle for the steps that need a panel no screen
 * holds.
 */
using LOGIN_SERVER_TYPE = Veltrane.Client.ZVCConnectionInfo.LOGIN_SERVER_TYPE;

namespace Veltrane.Roads;

/// <summary>What only other editions, or modes without screens yet, would show.</summary>
public static class EditionSteps
{
    [Step("holds a contents tag until the next sign-in: JPN")]
    public static void HoldTag(this Road road, string tag) => ZVMContentsVersionManager.AddTag(tag);

    /// <summary>
    /// The list is set anew without the tag, the others keeping their order. A tag that is not held
    /// changes nothing.
    /// </summary>
    [Step("lets go of a contents tag, before the game compares them with the server's")]
    public static void ReleaseTag(this Road road, string tag) =>
        ZVCContentsVersionManager.SetTagList([.. ZVCContentsVersionManager.CurrentContentsTag.Where(held => held != tag)]);

    [Step("makes this an edition that a launcher starts: at the title it does nothing by itself")]
    public static void StartByLauncher(this Road road) => ZVCDefineManager.DEFINE_MV_PC = true;

    [Step("opens a feature's tag until the next sign-in: VOICE_SWITCH")]
    public static void OpenTag(this Road road, string tag) => ZVMOpenTagManager.TryAddTag(tag);

    [Step("opens the options as over a map or a match: WARFARE, DIVE, OBSERVE")]
    public static void OpenOptions(this Road road, ZVC_GAME_OPTION_MENU_TYPE over)
    {
        // Both made-up runs carry only the key of the first template in their tables, and First
        // throws if a table is empty. They are put in place whatever menu is asked for.
        var dive = new ZVMDiveGameData { Floor = new() { stageID = ZVMTempletContainer<ZVMDiveTemplet>.Values.First().Key } };
        var warfare = new WarfareGameData { warfareTempletID = ZVMTempletContainer<ZVMWarfareTemplet>.Values.First().Key };

        // The tab reads both runs only as it opens, so the real ones can be put back at once.
        var real = (road.User.m_DiveGameData, road.Game.WarfareGameData);
        (road.User.m_DiveGameData, road.Game.WarfareGameData) = (dive, warfare);
        ZVCUIGameOption.Instance!.Open(over);
        (road.User.m_DiveGameData, road.Game.WarfareGameData) = real;
    }

    [Step("opens the notice of the age rating")]
    public static void OpenRating(this Road road) => ZVCPopupGameGradeCheck.Instance!.Open();

    [Step("takes the other language in the open popup, and expects the game to store it and quit")]
    public static void ChangeLanguage(this Road road)
    {
        // Korean changes to English, and any other language to Korean.
        var isKorean = ZVCStringTable.GetNationalCode() == ZVM_NATIONAL_CODE.NNC_KOREA;
        road.Click(isKorean ? "ZVCUIPopupLanguageSelect > English" : "ZVCUIPopupLanguageSelect > 한국어");
        road.Click("Ok");
        road.Click("ZVCPopupOKCancel > Ok");
        var wanted = isKorean ? ZVM_NATIONAL_CODE.NNC_ENG : ZVM_NATIONAL_CODE.NNC_KOREA;
        // Both are needed: the game has asked to quit, and the language read back from the stored
        // options is the one just chosen.
        if (!App.IsQuitWanted || ZVCGameOptionData.LoadLanguageCode(ZVM_NATIONAL_CODE.NNC_END) != wanted)
        {
            throw new RoadFailure("the language has not changed");
        }
    }

    [Step("announces a survey that ends after a while")]
    public static void AnnounceSurvey(this Road road, TimeSpan lasts)
    {
        // Counted from the server's clock, so that the survey has already begun when it is
        // announced. With 01:00:00 it ends an hour from now.
        var now = ZVCSynchronizedTime.GetServerUTCTime();
        var survey = new SurveyInfo
        {
            surveyId = 1,
            startDate = now,
            endDate = now + lasts,
        };
        ZVCPacketHandlersLobby.OnRecv(new ZVMPacket_SURVEY_UPSERT_NOT { surveyInfos = [survey] });
    }

    [Step("the server broadcasts a text to all players")]
    public static void Broadcast(this Road road, string text) =>
        ZVCPacketHandlersLobby.OnRecv(new ZVMPacket_MARQUEE_MESSAGE_NOT { message = [text] });

    /// <summary>
    /// No second device is needed: the client's handler gets the notice that the server would send.
    /// </summary>
    [Step("somebody signs in with the player's account on another device")]
    public static void SignInElsewhere(this Road road) => ZVCPacketHandlersLobby.OnRecv(new ZVMPacket_DUPLICATED_CONNECTED_NOT());

    [Step("puts the panel of the automatic supply on the screen, last emptied so long ago")]
    public static void PlaceSupply(this Road road, TimeSpan ago)
    {
        // Both supplies get the same moment before the panel is created and reads them. At 12:00,
        // three hours ago sets both to 09:00.
        ZVCUILobbyAutoResourceSupply.m_lastCreditSupplyTime = ZVCUILobbyAutoResourceSupply.m_lastZeroduzeSupplyTime =
            ZVCSynchronizedTime.GetServerUTCTime() - ago;
        var panel = Place("ab_ui_zvm_ui_lobby", "SUPPLY").GetComponent<ZVCUILobbyAutoResourceSupply>()!;
        panel.Init();
        panel.Open();
    }

    /// <summary>
    /// The layout's name must be one in the patch_tool bundle.
    /// </summary>
    [Step("puts a window of the patch-check tool over the game: PATCH_TOOL, PATCH_TOOL_AT_ONCE")]
    public static void PlacePatchTool(this Road road, string layout) => Place("patch_tool", layout);

    [Step("makes this an edition whose players choose a region; both are the local server. As a new player's first step")]
    public static void OfferRegions(this Road road)
    {
        ZVCDefineManager.DEFINE_SELECT_SERVER = true;
        // The address is copied below, so it has to be known first.
        road.Until(static () => ZVCConnectionInfo.HasLoginServerInfo(LOGIN_SERVER_TYPE.Default), "the server's address");
        var before = ZVCConnectionInfo.CurrentLoginServerType;
        // The address and port are read while the default server is the current one. The earlier
        // choice is put back at once, before the regions are entered.
        ZVCConnectionInfo.CurrentLoginServerType = LOGIN_SERVER_TYPE.Default;
        var (address, port) = (ZVCConnectionInfo.ServiceIP, ZVCConnectionInfo.ServicePort);
        ZVCConnectionInfo.CurrentLoginServerType = before;
        // Both regions get the default server's address, so either choice leads to the same place.
        ZVCConnectionInfo.SetLoginServerInfo(LOGIN_SERVER_TYPE.Korea, address, port, null);
        ZVCConnectionInfo.SetLoginServerInfo(LOGIN_SERVER_TYPE.Global, address, port, null);

        // The patcher may have asked in the frame in which the address came.
        Things.Find(nameof(ZVCPopupSelectServer)).ForEach(static popup => popup.GetComponent<ZVCPopupSelectServer>()!.Open(true));
    }

    [Step("goes back to the edition with one server")]
    public static void ForgetRegions(this Road road) => ZVCDefineManager.DEFINE_SELECT_SERVER = false;

    /// <summary>
    /// Creates the layout under the base for front popups and returns the new object. The bundle
    /// and the asset must exist, for neither result is checked for null.
    /// </summary>
    static SceneObject Place(string bundle, string asset) =>
        ZVCAssetResourceManager
            .OpenResource<Layout>(bundle, asset, false)!
            .GetAsset<Layout>()!
            .Create(ZVCUIManager.GetUIBaseRect(ZVCUIManager.eUIBaseRect.UIFrontPopup));
}
