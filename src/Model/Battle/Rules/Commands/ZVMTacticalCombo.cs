/*
 * Turns one table value into a condition on a deployment and tests deployments against it. Load
 * picks the kind of condition and fills the field that goes with it; CheckCond then compares by
 * that field. Load has to succeed first, since a fresh object already counts as a role condition.
 */
using System.Globalization;

namespace Veltrane.Model;

/// <summary>One deployment that a combo asks for: a cost, a role, a style or a certain unit.</summary>
public sealed class ZVMTacticalCombo
{
    public ZVM_TACTICAL_COMBO_TYPE m_ZVM_TACTICAL_COMBO_TYPE = ZVM_TACTICAL_COMBO_TYPE.NTCBT_UNIT_ROLE_TYPE;
    public string m_Value = "";
    public ZVM_UNIT_ROLE_TYPE m_ZVM_UNIT_ROLE_TYPE;
    public ZVM_UNIT_STYLE_TYPE m_ZVM_UNIT_STYLE_TYPE;
    public int m_ValueInt;

    public bool Load(string comboValue)
    {
        // A blank value is turned down without a log entry, unlike one that fits no kind.
        if (string.IsNullOrWhiteSpace(comboValue))
        {
            return false;
        }

        // The number has to be tried first, because Enum.TryParse takes digits too: "3" would
        // become a role instead of a cost of 3. A name found in both enums counts as a role.
        if (int.TryParse(comboValue, NumberStyles.Integer, CultureInfo.InvariantCulture, out m_ValueInt))
        {
            m_ZVM_TACTICAL_COMBO_TYPE = ZVM_TACTICAL_COMBO_TYPE.NTCBT_RESPAWN_COST;
        }
        else if (Enum.TryParse(comboValue, ignoreCase: true, out m_ZVM_UNIT_ROLE_TYPE))
        {
            m_ZVM_TACTICAL_COMBO_TYPE = ZVM_TACTICAL_COMBO_TYPE.NTCBT_UNIT_ROLE_TYPE;
        }
        else if (Enum.TryParse(comboValue, ignoreCase: true, out m_ZVM_UNIT_STYLE_TYPE))
        {
            m_ZVM_TACTICAL_COMBO_TYPE = ZVM_TACTICAL_COMBO_TYPE.NTCBT_UNIT_STYLE_TYPE;
        }
        else if (MayBeUnit(comboValue))
        {
            (m_ZVM_TACTICAL_COMBO_TYPE, m_Value) = (ZVM_TACTICAL_COMBO_TYPE.NTCBT_UNIT_STR_ID, comboValue);
        }
        else
        {
            return Refuse(comboValue);
        }

        return true;
    }

    /// <summary>
    /// Without a unit only a cost can match; the other kinds then compare null with a set value and
    /// give false.
    /// </summary>
    public bool CheckCond(ZVMUnitTempletBase? unitTempletBase, int respawnCost) =>
        m_ZVM_TACTICAL_COMBO_TYPE switch
        {
            ZVM_TACTICAL_COMBO_TYPE.NTCBT_RESPAWN_COST => respawnCost == m_ValueInt,
            ZVM_TACTICAL_COMBO_TYPE.NTCBT_UNIT_ROLE_TYPE => unitTempletBase?.m_ZVM_UNIT_ROLE_TYPE == m_ZVM_UNIT_ROLE_TYPE,
            ZVM_TACTICAL_COMBO_TYPE.NTCBT_UNIT_STYLE_TYPE => unitTempletBase?.HasUnitStyleType(m_ZVM_UNIT_STYLE_TYPE) == true,
            ZVM_TACTICAL_COMBO_TYPE.NTCBT_UNIT_STR_ID => unitTempletBase?.m_UnitStrID == m_Value,
            _ => false,
        };

    // The commands may be read before the units; the validation looks again.
    static bool MayBeUnit(string value) => !ZVMTempletContainer<ZVMUnitTempletBase>.HasValue || ZVMUnitTempletBase.Find(value) is not null;

    static bool Refuse(string value)
    {
        Log.ErrorAndExit($"[ZVMTacticalCommandTemplet] comboValue is bad, comboValue is {value}");
        return false;
    }
}
