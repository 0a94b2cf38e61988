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
        var (record, gameType, picture) =
            user.m_PvpData.Score < user.m_AsyncData.Score
                ? (user.m_AsyncData, ZVM_GAME_TYPE.NGT_ASYNC_PVP, "ZVM_UI_USER_INFO_GAUNTLETBG_ASYNC")
                : (user.m_PvpData, ZVM_GAME_TYPE.NGT_PVP_RANK, "ZVM_UI_USER_INFO_GAUNTLETBG");
        var season = ZVCPVPManager.FindPvPSeasonID(gameType, ZVCSynchronizedTime.GetServerUTCTime());
        var isCurrent = season == record.SeasonID;
        var score = isCurrent ? record.Score : ZVCPVPManager.GetResetScore(record.SeasonID, record.Score, gameType);
        var tier = isCurrent
            ? ZVCPVPManager.GetRankTempletByTier(gameType, season, record.LeagueTierID)
            : ZVCPVPManager.GetRankTempletByScore(gameType, season, score);

        m_imgTierBG.Sprite = ZVCResourceUtility.GetOrLoadAssetResource<Sprite>("AB_UI_ZVM_UI_USER_INFO_SPRITE", picture);
        m_objRecordOn.SetActive(isCurrent);
        m_objRecordOff.SetActive(!isCurrent);
        m_ZVCUILeagueTier.SetUI(tier);
        m_lbRank.Text = tier?.GetLeagueName() ?? "";
        m_lbPVPScore.Text = $"{score}";
        m_lbRankStanding.Text = isCurrent
            ? ZVCStringTable.GetString("SI_DP_TOTAL_RANK_ONE_PARAM", record.Rank)
            : ZVCStringTable.GetString("SI_DP_NO_RANK");
        m_lbPVPBestTier.Text =
            (isCurrent ? ZVCPVPManager.GetRankTempletByTier(gameType, season, record.MaxLeagueTierID)?.GetLeagueName() : null) ?? "-";
        m_lbPVPBestScore.Text = isCurrent ? $"{record.MaxScore}" : "-";
    }
}
