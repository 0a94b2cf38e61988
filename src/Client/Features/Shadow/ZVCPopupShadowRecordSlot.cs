/*
 * Fills one row of a palace's record list from a battle's record: its latest time, and either the
 * boss look or the normal look with a room number.
 */
namespace Veltrane.Client;

/// <summary>How long one battle of a palace took.</summary>
public sealed class ZVCPopupShadowRecordSlot : Component
{
    public Label m_txtNum = null!;
    public Label m_txtTime = null!;
    public SceneObject m_objNormal = null!;
    public SceneObject m_objBoss = null!;

    /// <param name="battle">None where the tables have changed since.</param>
    public void SetData(ZVMShadowBattleTemplet? battle, ZVMPalaceDungeonData record)
    {
        // A null battle compares as not being the boss, so it gets the normal look and "00" as its
        // room number.
        var isBoss = battle?.PALACE_BATTLE_TYPE == PALACE_BATTLE_TYPE.PBT_BOSS;
        m_txtTime.Text = ZVCUtilString.GetTimeSpanString(TimeSpan.FromSeconds(record.recentTime));
        m_objBoss.SetActive(isBoss);
        m_objNormal.SetActive(!isBoss);
        m_txtNum.Text = isBoss
            ? ZVCUtilString.GET_SHADOW_RECORD_POPUP_SLOT_BOSS
            : ZVCStringTable.GetString("SI_DP_SHADOW_PALACE_CLEAR_ROOM_NUM", $"{battle?.BATTLE_ORDER ?? 0:D2}");
    }
}
