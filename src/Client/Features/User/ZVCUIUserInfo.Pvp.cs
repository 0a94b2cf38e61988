namespace Veltrane.Client;

// The better of the player's ranked and asynchronous record.
public sealed partial class ZVCUIUserInfo
{
    public SceneObject m_objRecordOn = null!;

    /// <summary>For a record of an earlier season.</summary>
    public SceneObject m_objRecordOff = null!;
    public Label m_lbRank = null!;
    public ZVCUILeagueTier m_ZVCUILeagueTier = null!;
    public Image m_imgTierBG = null!;
    public Label m_lbRankStanding = null!;
    public Label m_lbPVPScore = null!;
    public Label m_lbPVPBestTier = null!;
    public Label m_lbPVPBestScore = null!;

    void SetPVP(ZVMUserData user)
    {
        var (gameType, tier, score, isCurrent) = ArenaStanding.BestOf(user.m_PvpData, user.m_AsyncData);
        var isAsync = gameType == ZVM_GAME_TYPE.NGT_ASYNC_PVP;
        var record = isAsync ? user.m_AsyncData : user.m_PvpData;
        var picture = isAsync ? "ZVM_UI_USER_INFO_GAUNTLETBG_ASYNC" : "ZVM_UI_USER_INFO_GAUNTLETBG";

        m_imgTierBG.Sprite = ZVCResourceUtility.GetOrLoadAssetResource<Sprite>("AB_UI_ZVM_UI_USER_INFO_SPRITE", picture);
        m_objRecordOn.SetActive(isCurrent);
        m_objRecordOff.SetActive(!isCurrent);
        m_ZVCUILeagueTier.SetUI(tier);
        m_lbRank.Text = tier?.GetLeagueName() ?? "";
        m_lbPVPScore.Text = $"{score:N0}";
        m_lbRankStanding.Text = isCurrent
            ? ZVCStringTable.GetString("SI_DP_TOTAL_RANK_ONE_PARAM", record.Rank)
            : ZVCStringTable.GetString("SI_DP_NO_RANK");
        m_lbPVPBestTier.Text =
            (isCurrent ? ZVCPVPManager.GetRankTempletByTier(gameType, record.SeasonID, record.MaxLeagueTierID)?.GetLeagueName() : null)
            ?? "-";
        m_lbPVPBestScore.Text = isCurrent ? $"{record.MaxScore:N0}" : "-";
    }
}
