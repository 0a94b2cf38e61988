/*
 * Shows one piece of music in the jukebox's list and reports clicks on it. The list calls Init to
 * bind the button, then SetData for the piece and SetStat for whether it is the current one. The
 * state in m_btnStat decides the look, the favourite mark and what a click does.
 */
namespace Veltrane.Client;

/// <summary>A piece in the jukebox's list. A locked one does not give away its name.</summary>
public sealed class ZVCJukeBoxSlot : Component
{
    public ZVCUIComStateButton m_csbtnClick = null!;
    public Label[] m_lbTitle = [];
    public Label m_lbTime = null!;
    public SceneObject m_objFavorite = null!;
    public SceneObject m_objNew = null!;
    public SceneObject m_objBtnStatNormal = null!;
    public SceneObject m_objBtnStatSelected = null!;
    public SceneObject m_objBtnStatLock = null!;

    /// <summary>
    /// Changed only through SetButtonStat, which keeps it in step with the three state objects.
    /// </summary>
    ButtonStat m_btnStat;
    OnClick? dClick;

    public delegate void OnClick(int musicID);

    public enum ButtonStat
    {
        NORMAL,
        LOCK,
        SELECTED,
    }

    [NotInLayout]
    public int Index { get; private set; }

    public void Init() => ZVCUtil.SetBindFunction(m_csbtnClick, OnClickSlot);

    /// <summary>
    /// Cells are used again for other pieces, so each visible part has to be set here, also when it
    /// is to be off or empty.
    /// </summary>
    public void SetData(ZVCBGMInfoTemplet track, OnClick onClick, bool isFavorite, bool isOpen, bool isNew)
    {
        (Index, dClick) = (track.Key, onClick);
        // Has to come before SetFavorite, which reads the state and would otherwise judge by the
        // piece shown before.
        SetButtonStat(isOpen ? ButtonStat.NORMAL : ButtonStat.LOCK);
        SetFavorite(isFavorite);
        m_objNew.SetActive(isOpen && isNew);
        // Empty until the length has been measured; the list refreshes its slots when a length
        // comes in.
        m_lbTime.Text = isOpen && ZVCUIJukeBox.KnownLengthOf(track) is { } length ? ZVCUIJukeBox.Clock(length) : "";
        Array.ForEach(m_lbTitle, title => title.Text = ZVCStringTable.GetString(track.m_BgmNameStringID));
    }

    public void SetFavorite(bool isOn) => m_objFavorite.SetActive(isOn && m_btnStat != ButtonStat.LOCK);

    /// <summary>
    /// A locked slot stays locked even if its piece is the current one.
    /// </summary>
    public void SetStat(bool isPlaying)
    {
        if (m_btnStat != ButtonStat.LOCK)
        {
            SetButtonStat(isPlaying ? ButtonStat.SELECTED : ButtonStat.NORMAL);
        }
    }

    void SetButtonStat(ButtonStat look)
    {
        m_btnStat = look;
        m_objBtnStatNormal.SetActive(look == ButtonStat.NORMAL);
        m_objBtnStatSelected.SetActive(look == ButtonStat.SELECTED);
        m_objBtnStatLock.SetActive(look == ButtonStat.LOCK);
    }

    void OnClickSlot()
    {
        // A locked piece answers with a message and never reaches the callback.
        if (m_btnStat == ButtonStat.LOCK)
        {
            ZVCPopupMessageManager.AddPopupMessage(ZVCUtilString.GET_STRING_JUKEBOX_BLOCK_SLOT_MSG);
        }
        else
        {
            dClick?.Invoke(Index);
        }
    }
}
