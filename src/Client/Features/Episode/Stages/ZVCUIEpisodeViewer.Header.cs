using static Veltrane.Client.ZVCResourceUtility;

namespace Veltrane.Client;

// All around the stages: pictures, names, medals, tickets, and the ways to an event's shop and missions.
public sealed partial class ZVCUIEpisodeViewer
{
    const string BackgroundBundle = "AB_UI_ZVM_UI_OPERATION_BG";
    const string NoShop = "TAB_NONE";

    public Label m_lbEpisodeName = null!;
    public Label m_lbActName = null!;
    public Label m_lbEpisodeDesc = null!;
    public Image m_ZVM_UI_OPERATION_EVENT_BG = null!;
    public IllustrationFrame m_Cover = null!;
    public SceneObject m_objHardSky = null!;
    public SceneObject m_objEventBadge = null!;
    public SceneObject m_objMenuParent = null!;
    public Image m_imgActPlace = null!;
    public Image m_imgActFace = null!;
    public Label m_lbActPoster = null!;
    public Label m_lbActPosterNote = null!;
    public EpisodeProgressBar m_Progress = null!;
    public ZVCUIComStateButton m_btnMedal = null!;
    public SceneObject m_objClaimable = null!;
    public ZVCUIComStateButton m_objPlayingOperation = null!;
    public Label m_lbPlayingOperationName = null!;
    public ZVCUIComStateButton m_btnShop = null!;
    public ZVCUIComStateButton m_btnEventShortCut = null!;
    public Image m_imgEventShortCut = null!;
    public Label m_lbEventShortCut = null!;
    public SceneObject m_ZVM_UI_OPERATION_DAILYMISSION_TRAINING_TICKET = null!;
    public Image m_imgTicket = null!;
    public Label m_ZVM_UI_OPERATION_DAILYMISSION_TRAINING_TICKET_TEXT = null!;
    public ZVCUIComStateButton m_ZVM_UI_OPERATION_DAILYMISSION_TRAINING_TICKET_PLUS = null!;

    ZVMEpisodeSubTemplet Sub => episode.subTemplet ?? new();

    public static void PreLoad(int episodeID)
    {
        if (ZVMEpisodeSubTemplet.Find(episodeID) is { BGImageBG.Length: > 0 } sub)
        {
            LoadAssetResourceTemp<Sprite>(ZVMAssetName.ParseBundleName(BackgroundBundle, sub.BGImageBG));
        }
    }

    public void UpdateTicketCountUI()
    {
        if (Category == EPISODE_CATEGORY.EC_DAILY)
        {
            var ticket = ZVMEpisodeMgr.GetDailyMissionTicketID(episode.m_EpisodeID);
            m_imgTicket.Sprite = GetOrLoadMiscItemIcon(ticket);
            m_ZVM_UI_OPERATION_DAILYMISSION_TRAINING_TICKET_TEXT.Text = $"{Operations.User?.m_InventoryData.GetCountMiscItem(ticket) ?? 0}";
        }
    }

    public void UpdateMedalRewards() => m_objClaimable.SetActive(ZVMEpisodeMgr.GetClaimableRewards(Operations.User, episode).Any());

    void InitHeader()
    {
        ZVCUtil.SetBindFunction(m_btnMedal, () => ZVCPopupAchieveRateReward.Instance?.Open(episode));
        ZVCUtil.SetBindFunction(m_objPlayingOperation, Operations.ResumeWarfare);
        ZVCUtil.SetBindFunction(m_ZVM_UI_OPERATION_DAILYMISSION_TRAINING_TICKET_PLUS, () => Operations.BuyDailyTicket(episode.m_EpisodeID));
        ZVCUtil.SetBindFunction(m_btnShop, () => ZVCContentManager.MoveToShortCut(ZVM_SHORTCUT_TYPE.SHORTCUT_SHOP, Sub.ShopShortcut));
        ZVCUtil.SetBindFunction(
            m_btnEventShortCut,
            () => ZVCContentManager.MoveToShortCut(Sub.ButtonShortCutType, Sub.ButtonShortCutParam)
        );
    }

    void SetUpperUI(ZVMActTemplet act)
    {
        var (sub, isEvent) = (Sub, Category == EPISODE_CATEGORY.EC_EVENT);
        m_lbEpisodeName.Text = episode.GetEpisodeName();
        m_lbActName.Text = m_ZVCUIEPActSlotMgr.m_bEPSlot
            ? sub.GetEpisodeDescSub()
            : $"{episode.GetEpisodeTitle()} · {ZVCStringTable.GetString("SI_EPISODE_ACT", act.m_ActID)}";
        m_lbEpisodeDesc.Text = sub.GetEpisodeDesc();
        SetImageSprite(
            m_ZVM_UI_OPERATION_EVENT_BG,
            sub.BGImageBG.Length > 0 ? GetOrLoadAssetResource<Sprite>(BackgroundBundle, sub.BGImageBG, tryParseAssetName: true) : null,
            bDisableIfSpriteNull: true
        );
        m_Cover.Show(sub.m_Stage_Viewer_Prefab.Length > 0 ? "" : sub.CoverIllust);
        m_objHardSky.SetActive(m_Difficulty == EPISODE_DIFFICULTY.HARD);
        m_objEventBadge.SetActive(ZVMEpisodeMgr.CheckEpisodeHasEventDrop(episode));
        m_objMenuParent.SetActive(!isEvent || !sub.m_bHideActTab);
        m_Progress.SetData(episode, m_Difficulty);
        UpdateMedalRewards();
        m_btnShop.Object.SetActive(sub.ShopShortcut is not (NoShop or ""));
        m_btnEventShortCut.Object.SetActive(isEvent && sub.ButtonShortCutImage.Length > 0);
        if (m_btnEventShortCut.Object.ActiveSelf)
        {
            m_lbEventShortCut.Text = sub.GetEventMissionShortCutDesc();
            m_imgEventShortCut.Sprite = GetOrLoadAssetResource<Sprite>(
                "AB_UI_ZVM_UI_OPERATION_EVENTMISSION",
                sub.ButtonShortCutImage,
                tryParseAssetName: true
            );
        }

        m_ZVM_UI_OPERATION_DAILYMISSION_TRAINING_TICKET.SetActive(Category == EPISODE_CATEGORY.EC_DAILY);
        UpdateTicketCountUI();
        SetActPoster(act);
        UpdateUpsideMenu();
    }

    /// <summary>Shows where the act ends, and who waits there.</summary>
    void SetActPoster(ZVMActTemplet act)
    {
        var last = act.Stages.LastOrDefault(static stage => !stage.IsCutscene) ?? act.Stages[^1];
        m_imgActPlace.Sprite = last.Vignette;
        SetImageSprite(m_imgActFace, last.FaceCard, bDisableIfSpriteNull: true);
        m_lbActPoster.Text = act.GetActName();
        m_lbActPosterNote.Text = ZVCStringTable.GetString(
            "SI_EPISODE_ACT_CLEARED",
            act.Stages.Count(static stage => stage.IsCleared),
            act.Stages.Count(static stage => stage.EnableByTag)
        );
    }

    public void UpdateINGWarfareDirectGoUI()
    {
        m_objPlayingOperation.Object.SetActive(Operations.IsWarfareRunning);
        m_lbPlayingOperationName.Text = Operations.RunningWarfareText;
    }
}
