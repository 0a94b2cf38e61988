/*
 * Fills one card from an act and the unit its case is about. Three states follow from the stages:
 * locked while none is reached, complete when all are cleared, and open in between. They decide
 * the button, colours, texts, red dot and bars. A card is filled again for other acts, so SetData
 * sets every part in each state and doesn't count on what was there.
 */
namespace Veltrane.Client;

/// <summary>The card of somebody's case, with a bar for each of its stages. Whom the player has not met is only a shadow.</summary>
public sealed class ZVCUIEpisodeActSlotVC : Component
{
    public ZVCUIComStateButton m_comBtn = null!;
    public Image m_ZVM_UI_VELTRANE_CASE_UNIT_LIST_SLOT_BG = null!;
    public Image m_ZVM_UI_VELTRANE_CASE_UNIT_LIST_SLOT_UNIT = null!;
    public SceneObject m_ZVM_UI_VELTRANE_CASE_UNIT_LIST_SLOT_NODATA = null!;
    public SceneObject m_ZVM_UI_VELTRANE_CASE_UNIT_LIST_SLOT_COMPLETE = null!;
    public Label m_ZVM_UI_VELTRANE_CASE_UNIT_LIST_SLOT_NICKNAME = null!;
    public Label m_ZVM_UI_VELTRANE_CASE_UNIT_LIST_SLOT_NAME = null!;
    public List<Image> m_ZVM_UI_VELTRANE_CASE_UNIT_LIST_SLOT_PROGRESS_BAR = [];
    public SceneObject m_objRedDot = null!;

    /// <summary>
    /// Finds the unit through the episode of the act's first stage and the act's ID; null if there
    /// is none.
    /// </summary>
    public static ZVMUnitTempletBase? UnitOf(ZVMActTemplet act) =>
        ZVMUnitManager.GetUnitTempletBase(ZVMEpisodeMgr.GetUnitID(act.FirstStage?.EpisodeTemplet, act.m_ActID));

    public void SetData(ZVMActTemplet act, Action<ZVMActTemplet>? onSelected = null)
    {
        // Without a unit the card is left untouched, neither filled nor hidden, so callers should
        // filter such acts out first.
        if (UnitOf(act) is not { } unit)
        {
            return;
        }

        // One reached stage is enough to unlock the card. The act needs at least one stage,
        // because the background is taken from the last.
        var isLocked = !act.Stages.Any(static stage => stage.IsReached);
        var isComplete = act.Stages.All(static stage => stage.IsCleared);
        Object.Show();
        ZVCUtil.SetBindFunction(m_comBtn, () => onSelected?.Invoke(act));
        // A card without a handler is locked too, and so serves for display alone.
        m_comBtn.SetLock(isLocked || onSelected is null);
        m_ZVM_UI_VELTRANE_CASE_UNIT_LIST_SLOT_BG.Sprite = act.Stages[^1].Vignette;
        m_ZVM_UI_VELTRANE_CASE_UNIT_LIST_SLOT_BG.Color = isLocked ? EpisodePictures.Dimmed : Color.White;
        m_ZVM_UI_VELTRANE_CASE_UNIT_LIST_SLOT_UNIT.Sprite = ZVCResourceUtility.GetorLoadUnitSprite(
            ZVCResourceUtility.eUnitResourceType.FACE_CARD,
            unit
        );
        m_ZVM_UI_VELTRANE_CASE_UNIT_LIST_SLOT_UNIT.Color = isLocked ? Color.Black : Color.White;
        m_ZVM_UI_VELTRANE_CASE_UNIT_LIST_SLOT_NODATA.SetActive(isLocked);
        m_ZVM_UI_VELTRANE_CASE_UNIT_LIST_SLOT_COMPLETE.SetActive(!isLocked && isComplete);
        m_ZVM_UI_VELTRANE_CASE_UNIT_LIST_SLOT_NICKNAME.Text = isLocked ? "" : unit.GetUnitTitle();
        m_ZVM_UI_VELTRANE_CASE_UNIT_LIST_SLOT_NAME.Text = isLocked ? "" : unit.GetUnitName();
        // The dot needs an open, unfinished case whose key is still in the stored settings.
        m_objRedDot.SetActive(
            !isLocked && !isComplete && StoredSettings.Store.Has(ZVCContentManager.GetVeltraneCaseNormalKey(act.m_ActID))
        );
        foreach (var (i, bar) in m_ZVM_UI_VELTRANE_CASE_UNIT_LIST_SLOT_PROGRESS_BAR.Index())
        {
            // Bar i stands for stage i. With five bars and three stages, bars 0 to 2 show and 3
            // and 4 are hidden; on a locked card they are all hidden.
            bar.Object.SetActive(!isLocked && i < act.Stages.Count);
            // Hidden bars get a colour too, so the lookup must bear an index beyond the stages.
            bar.Color = act.Stages.ElementAtOrDefault(i)?.IsCleared == true ? Palette.Info : Palette.Line;
        }
    }
}
