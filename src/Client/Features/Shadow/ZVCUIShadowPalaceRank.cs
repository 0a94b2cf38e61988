/*
 * Shows a palace's ranking in a panel that slides over the palace information. Init has to run
 * first to connect the list with its cells; SetData then supplies the rows and the player's own
 * place, and PlayAni opens or closes the panel.
 */
namespace Veltrane.Client;

/// <summary>The ranking of a palace, over its panel.</summary>
public sealed class ZVCUIShadowPalaceRank : Component
{
    List<LeaderBoardSlotData> m_lstRankData = [];

    public Animator m_ani = null!;

    /// <summary>Keeps touches from what lies below, while the panel is open.</summary>
    public Image m_imgBG = null!;
    public Label m_txtPalaceNum = null!;
    public Label m_txtPalaceName = null!;
    public LoopingList m_scrollRect = null!;
    public ZVCUIShadowPalaceRankSlot m_pfbSlot = null!;
    public ZVCUIShadowPalaceRankSlot m_myRank = null!;
    public ZVCUIComStateButton m_btnClose = null!;

    public void Init()
    {
        // The callback reads the field whenever a cell is filled, so SetData can replace the whole
        // list without a new pool. Ranks follow the position: index 0 shows 1.
        _ = new CellPool<ZVCUIShadowPalaceRankSlot>(
            m_scrollRect,
            m_pfbSlot,
            (slot, index) => slot.SetData(m_lstRankData[index], index + 1, isMine: false)
        );
        ZVCUtil.SetBindFunction(m_btnClose, () => PlayAni(isOpen: false));
        m_ani.Play("ZVM_UI_SHADOW_INFO_OUTRO_IDLE");
        m_imgBG.CatchesHits = false;
    }

    public void SetData(ZVMShadowPalaceTemplet palace, List<LeaderBoardSlotData> rows, LeaderBoardSlotData mine, int myRank)
    {
        m_txtPalaceNum.Text = ZVCStringTable.GetString("SI_DP_SHADOW_PALACE_NAME", palace.PALACE_NUM_UI);
        m_txtPalaceName.Text = palace.PalaceName;
        // Set before Show, whose cells read their rows from this field.
        m_lstRankData = rows;
        m_scrollRect.Show(rows.Count, fromFirst: true);
        m_myRank.SetData(mine, myRank, isMine: true);
    }

    /// <summary>
    /// Closing leaves the object active for its outro, so the background's hit flag tells open from
    /// closed.
    /// </summary>
    public bool IsOpen => Object.ActiveSelf && m_imgBG.CatchesHits;

    public void PlayAni(bool isOpen)
    {
        m_ani.Play(isOpen ? "ZVM_UI_SHADOW_INFO_INTRO" : "ZVM_UI_SHADOW_INFO_OUTRO");
        m_imgBG.CatchesHits = isOpen;
    }
}
