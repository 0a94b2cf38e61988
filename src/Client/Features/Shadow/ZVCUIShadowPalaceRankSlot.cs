namespace Veltrane.Client;

/// <summary>A line of a palace's ranking.</summary>
public sealed class ZVCUIShadowPalaceRankSlot : Component
{
    const int Medals = 3;

    public Label m_txtRank = null!;
    public Label m_txtLevel = null!;
    public Label m_txtName = null!;
    public Label m_txtScore = null!;
    public ZVCUISlotProfile m_unitSlot = null!;
    public Image m_imgRank = null!;
    public SceneObject m_objMyRank = null!;

    public void SetData(LeaderBoardSlotData row, int rank, bool isMine)
    {
        m_txtRank.Text = rank > 0 ? $"{rank}" : "-";
        m_txtLevel.Text = ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", row.level);
        (m_txtName.Text, m_txtScore.Text) = (row.nickname, row.score);
        m_unitSlot.SetProfiledata(row.Profile ?? new(), null);
        var medal = rank is > 0 and <= Medals
            ? ZVCResourceUtility.GetOrLoadAssetResource<Sprite>("AB_UI_ZVM_UI_WORLD_MAP_SHADOW_SPRITE", $"Rank_{rank:D2}")
            : null;
        ZVCUtil.SetImageSprite(m_imgRank, medal, bDisableIfSpriteNull: true);
        m_objMyRank.SetActive(isMine);
    }
}
