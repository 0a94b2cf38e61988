namespace Veltrane.Client;

/// <summary>What the last session has brought: how far the guild came against its bosses, and the rewards.</summary>
[ScreenLayout("AB_UI_ZVM_UI_CONSORTIUM_COOP", "ZVM_UI_POPUP_CONSORTIUM_COOP_RESULT", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupGuildCoopSessionResult : Popup<ZVCPopupGuildCoopSessionResult>
{
    readonly List<ZVCUIWRRewardSlot> shownRewards = [];

    public Label m_lbTitle = null!;
    public ZVCUIComStateButton m_btnStatus = null!;
    public Image m_imgBossFaceCard = null!;
    public Label m_lbStep = null!;
    public Label m_lbRemainHP = null!;
    public Label m_lbDamagePoint = null!;
    public Image m_imgBossHp = null!;
    public SceneObject m_objClear = null!;

    /// <summary>There are few kinds of rewards, so that all stand there at once.</summary>
    public SceneObject m_trRewardParent = null!;

    public SceneObject m_objNone = null!;
    public ZVCUIComStateButton m_btnOK = null!;

    public void Open(ZVMPacket_GUILD_DUNGEON_SESSION_REWARD_ACK? sPacket)
    {
        Object.Hide();
        if (sPacket is null)
        {
            Log.Error("ZVMPacket_GUILD_DUNGEON_SESSION_REWARD_ACK is null");
            return;
        }

        var season = GuildSeasonTemplet.Find(ZVCGuildCoopManager.m_SeasonId);
        var bosses = GuildDungeonTempletManager.GetRaidTempletList(season?.SeasonRaidGroup ?? 0) ?? [];
        if (bosses.ElementAtOrDefault(Math.Min(sPacket.stageIndex, bosses.Count - 1)) is not { } boss)
        {
            Log.Error($"dungeonTempletBase is null - stageIndex : {sPacket.stageIndex}");
            return;
        }

        if (ZVMDungeonManager.GetDungeonTempletBase(boss.stageId) is not { } dungeon)
        {
            Log.Error($"dungeonTempletBase is null - stageID : {boss.stageId}");
            return;
        }

        ShowBoss(sPacket, boss, ZVMDungeonManager.GetBossHp(boss.stageId, dungeon.m_DungeonLevel));
        ShowRewards([.. Of(sPacket.rewardList, RewardMarks.KillReward), .. Of(sPacket.artifactReward, RewardMarks.Artifact)]);
        UIOpened();
    }

    protected override void InitUI()
    {
        Bind(m_btnStatus, static () => ZVCPopupGuildCoopStatus.Instance?.Open());
        Bind(m_btnOK, Close, HotkeyEventType.Confirm);
    }

    static IEnumerable<ResultReward> Of(List<ZVMItemMiscData>? items, RewardMarks marks) =>
        (items ?? []).Select(item => new ResultReward(ZVCUISlot.SlotData.MakeMiscItemData(item), marks));

    void ShowBoss(ZVMPacket_GUILD_DUNGEON_SESSION_REWARD_ACK sPacket, GuildRaidTemplet boss, float fullHealth)
    {
        var fallen = sPacket.stageIndex;
        m_imgBossFaceCard.Sprite = ZVCResourceUtility.GetOrLoadAssetResource<Sprite>("ab_unit_face_card", boss.raidBossFaceCardName);
        m_objClear.SetActive(fallen != 0);
        m_lbTitle.Text = ZVCStringTable.GetString(
            fallen != 0 ? "SI_PF_POPUP_CONSORTIUM_COOP_RESULT_TITLE01" : "SI_PF_POPUP_CONSORTIUM_COOP_RESULT_TITLE02"
        );
        m_lbStep.Text =
            fallen != 0
                ? ZVCStringTable.GetString("SI_PF_CONSORTIUM_DUNGEON_RESULT_BOSS_SUMMARY_INFO", fallen)
                : ZVCStringTable.GetString("SI_PF_CONSORTIUM_DUNGEON_RESULT_BOSS_SUMMARY_INFO_FAIL");
        // A session in which none has fallen shows the first one untouched.
        var left = fallen == 0 ? (long)fullHealth : sPacket.remainHp;
        m_lbRemainHP.Text = RaidShare.Text(left, fullHealth);
        m_imgBossHp.FillAmount = RaidShare.Of(left, fullHealth);
        m_lbDamagePoint.Text = $"{sPacket.clearPoint:N0}";
    }

    void ShowRewards(List<ResultReward> rewards)
    {
        m_objNone.SetActive(rewards.Count == 0);
        while (shownRewards.Count < rewards.Count && ZVCUIWRRewardSlot.GetNewInstance(m_trRewardParent) is { } slot)
        {
            shownRewards.Add(slot);
        }

        foreach (var (place, (slot, reward)) in shownRewards.ShowFor(rewards).Index())
        {
            slot.SetUI(reward, place);
            slot.InvalidAni();
        }
    }
}
