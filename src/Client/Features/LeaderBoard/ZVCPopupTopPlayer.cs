/*
 * Presents a finished ranking with its leader in large and the rest in rows. The owner gets the
 * popup from OpenInstance, which prepares it through Init, and then calls Open with the rows,
 * sorted best first. Open keeps the list in m_lstSlotData, from which ShowRow later fills both the
 * fixed slots and the cells of the looping list by place. The reward button closes the popup and
 * gives popupUID back to the owner's callback.
 */
namespace Veltrane.Client;

/// <summary>Celebrates the best of one ranking: the first at full length, the others in rows. Its owner makes it, with the layout that fits.</summary>
public sealed class ZVCPopupTopPlayer : ZVCUIBase
{
    public Label m_lbTopTitleLeft = null!;
    public Label m_lbTopTitleRight = null!;
    public Label m_lbSubTitle = null!;
    public Image? m_imgTitle;
    public ZVCUIComStateButton? m_btnClose;
    public ZVCUIComStateButton? m_btnReward;
    public Label m_lbUserLevel = null!;
    public Label m_lbUserName = null!;
    public List<ZVCUISlot> m_lstEmblem = [];
    public ZVCUICharacterView? m_CharacterView;

    /// <summary>For the first ranks, in their order.</summary>
    public List<ZVCPopupTopPlayerSlot> m_lstTopPlayerSlot = [];

    /// <summary>For everybody behind them. Where there is no list, they are not shown.</summary>
    public LoopingList? m_loop;
    public ZVCPopupTopPlayerSlot? m_pfbSlot;
    public SceneObject? m_objNone;

    List<LeaderBoardSlotData> m_lstSlotData = [];
    Action<long>? m_dOnReward;
    long m_popupUID;
    /// <summary>
    /// Blocks a second reward click until Open clears it.
    /// </summary>
    bool m_bWaitingReward;

    public override eMenutype eUIType => eMenutype.Popup;

    public override string MenuName => "";

    public static ZVCPopupTopPlayer? OpenInstance(string bundleName, string assetName)
    {
        var popup = ZVCUIManager
            .OpenNewInstance<ZVCPopupTopPlayer>(bundleName, assetName, ZVCUIManager.eUIBaseRect.UIFrontPopup, null)
            .GetInstance<ZVCPopupTopPlayer>();
        // Init ends by hiding the popup, so it has to be done before the owner calls Open; until
        // then nothing is seen.
        popup?.InitialiseOnce(popup.Init);
        return popup;
    }

    /// <summary>Without rows it stays closed.</summary>
    /// <param name="popupUID">What the callback gets.</param>
    public void Open(
        string leftTitle,
        string rightTitle,
        string subTitle,
        Sprite? titlePicture,
        List<LeaderBoardSlotData> rows,
        List<ZVMEmblemData> emblems,
        long popupUID,
        Action<long>? onReward
    )
    {
        // Also hides a popup that was already open. The leader is read from rows[0] further down,
        // which needs this check.
        if (rows.Count == 0)
        {
            Object.Hide();
            return;
        }

        (m_bWaitingReward, m_lstSlotData, m_popupUID, m_dOnReward) = (false, rows, popupUID, onReward);
        (m_lbTopTitleLeft.Text, m_lbTopTitleRight.Text, m_lbSubTitle.Text) = (leftTitle, rightTitle, subTitle);
        // Without a picture the image keeps the one it already has.
        if (titlePicture is not null)
        {
            SetImageSprite(m_imgTitle, titlePicture);
        }

        Object.Show();
        ShowLeader(rows[0], emblems);
        ShowRows();
        UIOpened();
    }

    public override void CloseInternal() => Object.Hide();

    void Init()
    {
        ZVCUtil.SetBindFunction(m_btnClose, Close);
        ZVCUtil.SetBindFunction(m_btnReward, OnClickReward);
        m_lstEmblem.ForEach(static slot => slot.Init());
        m_lstTopPlayerSlot.ForEach(static slot => slot.Init());
        // Both the list and the cell prefab are optional in a layout; the pool is made only when
        // both are there.
        if (m_loop is not null && m_pfbSlot is not null)
        {
            _ = new CellPool<ZVCPopupTopPlayerSlot>(
                m_loop,
                m_pfbSlot,
                (slot, index) => ShowRow(slot, index + m_lstTopPlayerSlot.Count),
                static slot => slot.Init()
            );
        }

        Object.Hide();
    }

    void ShowLeader(LeaderBoardSlotData leader, List<ZVMEmblemData> emblems)
    {
        m_lbUserLevel.Text = ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", leader.level);
        m_lbUserName.Text = leader.nickname;
        foreach (var (place, slot) in m_lstEmblem.Index())
        {
            // Goes by slots, not by emblems: with three slots and two emblems the third slot is
            // hidden, and emblems beyond the last slot are left out.
            var emblem = emblems.ElementAtOrDefault(place);
            slot.Object.SetActive(emblem is not null);
            if (emblem is not null)
            {
                slot.SetMiscItemData(emblem.id, emblem.count, false, false, false, null);
            }
        }

        m_CharacterView?.SetCharacterIllust(leader.mainUnitId, leader.mainUnitSkinId);
    }

    void ShowRows()
    {
        var fixedSlots = m_lstTopPlayerSlot.Count;
        foreach (var (place, slot) in m_lstTopPlayerSlot.Index())
        {
            ShowRow(slot, place);
        }

        // With three fixed slots and ten rows, the list shows seven and m_objNone is off. With
        // three rows or fewer nobody is left for the list, so m_objNone is on and the count is
        // held at 0 instead of going negative.
        SetGameobjectActive(m_objNone, fixedSlots >= m_lstSlotData.Count);
        m_loop?.Show(Math.Max(m_lstSlotData.Count - fixedSlots, 0), fromFirst: true);
    }

    /// <summary>
    /// Place counts from 0 over the whole ranking: cell 0 of the list behind three fixed slots is
    /// place 3 and shows rank 4. A place past the end and a row without a profile both give an
    /// empty slot.
    /// </summary>
    void ShowRow(ZVCPopupTopPlayerSlot slot, int place)
    {
        if (m_lstSlotData.ElementAtOrDefault(place) is { Profile: { } profile } row)
        {
            slot.SetData(profile, row.GuildData, row.score, row.raidTryCount, row.raidTryMaxCount, place + 1);
        }
        else
        {
            slot.SetEmpty();
        }
    }

    /// <summary>Once for each time that it opens.</summary>
    void OnClickReward()
    {
        if (!m_bWaitingReward)
        {
            // The callback comes last because it may open this popup again: Open then clears the
            // flag and shows the popup, which a later Close or a later set of the flag would undo.
            Close();
            m_bWaitingReward = true;
            m_dOnReward?.Invoke(m_popupUID);
        }
    }
}
