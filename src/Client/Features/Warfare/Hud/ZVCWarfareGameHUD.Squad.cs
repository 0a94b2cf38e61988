/*
 * Shows the selected squad with its repair and supply buttons, the recovery button, and the
 * counter of found containers. The squad panel and the operation title take turns: opening one
 * hides the other. Containers fly to the counter as pooled objects, and the number changes on
 * arrival. InitSquad binds the buttons to the screen, so the screen must be set before it runs.
 */
using System.Numerics;

namespace Veltrane.Client;

// The selected squad, lost ones, and the containers that have been found.
public sealed partial class ZVCWarfareGameHUD
{
    const float MOVER_TIME = 0.5f;

    public SceneObject m_NUF_WARFARE_SELECTED = null!;
    public Label m_NUF_WARFARE_SELECTED_SQUAD_Text1 = null!;
    public Label m_NUF_WARFARE_SELECTED_SQUAD_Text2 = null!;

    /// <summary>Stands in the number's place for a lent squad, which has its owner's name instead.</summary>
    public SceneObject m_objLent = null!;
    public ZVCUIComStateButton m_NUF_WARFARE_SELECTED_DETAIL = null!;
    public ZVCUIComStateButton m_NUF_WARFARE_SELECTED_REPAIR = null!;
    public ZVCUIComStateButton m_NUF_WARFARE_SELECTED_SUPPLY = null!;
    public ZVCUIComStateButton m_NUF_WARFARE_SUB_MENU_OPERATION_RECOVERY_btn = null!;

    /// <summary>Shown while the tiles are being offered.</summary>
    public SceneObject m_NUF_WARFARE_SUB_MENU_OPERATION_RECOVERY_fx = null!;
    public Label m_NUF_WARFARE_SUB_MENU_OPERATION_RECOVERY_text = null!;
    public SceneObject m_obj_container = null!;
    public Label m_NUF_WARFARE_CONTAINER_COUNT = null!;
    public SceneObject m_NUF_WARFARE_CONTAINER_FX = null!;

    /// <summary>Containers on their way to the counter.</summary>
    public List<SceneObject> m_moverPoolList = [];

    /// <summary>
    /// Can be called again while the panel is open, to refresh it or to change the squad.
    /// </summary>
    public void OpenSelectedSquadUI(ZVMDeckIndex deckIndex, bool bRepair, bool bResupply)
    {
        // Must be asked before Show below: the voice plays only when the panel opens, not when an
        // open one is refreshed.
        if (!m_NUF_WARFARE_SELECTED.ActiveSelf)
        {
            ZVCOperatorUtil.PlayVoice(deckIndex, VOICE_TYPE.VT_SHIP_SELECT, bStopCurrentVoice: true);
        }

        // The index counts from 0 and the player from 1, so index 0 reads as squad 1.
        // ZVMDeckIndex.None marks the lent squad, whose number is not used.
        var (number, isLent) = (deckIndex.m_iIndex + 1, deckIndex == ZVMDeckIndex.None);
        m_NUF_WARFARE_SELECTED.Show();
        m_NUF_WARFARE_OPERATION_TITLE.Hide();
        m_objLent.SetActive(isLent);
        // With no game or no support data the name is left empty.
        m_NUF_WARFARE_SELECTED_SQUAD_Text1.Text = isLent
            ? Game?.supportUnitData?.commonProfile.nickname ?? ""
            : ZVCStringTable.GetString("SI_DP_SQUAD_ONE_PARAM", number);
        m_NUF_WARFARE_SELECTED_SQUAD_Text2.Text = isLent
            ? ""
            : ZVCStringTable.GetString(
                "SI_DP_SQUAD_TWO_PARAM",
                number,
                $"<size=24>{ZVCUtilString.GetRankNumber(number, bUpper: true)}</size>"
            );
        // A lent squad comes as it is.
        m_NUF_WARFARE_SELECTED_REPAIR.Object.SetActive(bRepair && !isLent);
        m_NUF_WARFARE_SELECTED_SUPPLY.Object.SetActive(bResupply && !isLent);
    }

    public void CloseSelectedSquadUI()
    {
        m_NUF_WARFARE_SELECTED.Hide();
        m_NUF_WARFARE_OPERATION_TITLE.Show();
    }

    /// <param name="count">0 hides the button.</param>
    public void SetRecoveryCount(int count)
    {
        m_NUF_WARFARE_SUB_MENU_OPERATION_RECOVERY_btn.Object.SetActive(count > 0);
        m_NUF_WARFARE_SUB_MENU_OPERATION_RECOVERY_text.Text = ZVCStringTable.GetString("SI_DP_WARFARE_RECOVERY_COUNT_ONE_PARAM", count);
    }

    public void SetRecoveryFx(bool bOn) => m_NUF_WARFARE_SUB_MENU_OPERATION_RECOVERY_fx.SetActive(bOn);

    /// <summary>
    /// Takes the total and not an increase; 0 hides the counter.
    /// </summary>
    public void SetContainerCount(int count)
    {
        m_obj_container.SetActive(count > 0);
        m_NUF_WARFARE_CONTAINER_COUNT.Text = ZVCStringTable.GetString("SI_DP_COUNTING_ONE_PARAM", count);
    }

    /// <summary>Lets a container fly from the map to its counter.</summary>
    public void PlayGetContainer(Vector3 from, int count)
    {
        // Takes a resting container, or, if all are flying, the first one, whose flight is cut
        // short. The list must therefore hold at least one.
        var mover = m_moverPoolList.Find(static one => !one.ActiveSelf) ?? m_moverPoolList[0];
        // Ends the old flight before the object is reused, or two tweens would pull at it.
        Tweens.Stop(mover);
        mover.Show();
        mover.Position = from;
        // The start is given in world space; flattening the local depth afterwards keeps X and Y
        // and puts the container in the plane of its parent.
        mover.LocalPosition = mover.LocalPosition with { Z = 0 };
        mover.TweenWorld(m_obj_container.Position, MOVER_TIME).Eased(Ease.OutCubic).Then(Arrive);

        // The count is the one handed over at take-off, so the counter shows the new total only
        // once the container has landed.
        void Arrive()
        {
            mover.Hide();
            SetContainerCount(count);
            // Hiding first makes the effect start afresh when it is still showing from an earlier
            // arrival.
            m_NUF_WARFARE_CONTAINER_FX.Hide();
            m_NUF_WARFARE_CONTAINER_FX.Show();
        }
    }

    void InitSquad()
    {
        ZVCUtil.SetBindFunction(m_NUF_WARFARE_SELECTED_DETAIL, m_ZVCWarfareGame.OnClickSquadInfo);
        ZVCUtil.SetBindFunction(m_NUF_WARFARE_SELECTED_REPAIR, m_ZVCWarfareGame.UseRepairItem);
        ZVCUtil.SetBindFunction(m_NUF_WARFARE_SELECTED_SUPPLY, m_ZVCWarfareGame.UseSupplyItem);
        ZVCUtil.SetBindFunction(m_NUF_WARFARE_SUB_MENU_OPERATION_RECOVERY_btn, m_ZVCWarfareGame.OnTouchRecoveryBtn);
        SetRecoveryCount(0);
    }
}
