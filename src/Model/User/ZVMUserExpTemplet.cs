/*
 * Describes a player level as read from a Lua table and computes the automatic supply of credit
 * and zeroduze from it. LoadFromLUA fills an instance, Find looks one up by level, and Validate
 * ends the program through Log.ErrorAndExit on a bad value. The table gives only the greatest
 * supply; the rates per minute are derived by dividing it by the longest time that accumulates,
 * and the Calculate methods multiply the rate by the minutes passed.
 */
namespace Veltrane.Model;

/// <summary>One player level: what it needs, and what the company supplies by itself while the player is at it.</summary>
public sealed partial class ZVMUserExpTemplet : IZVMTemplet
{
    public int m_iLevel;

    /// <summary>From this level to the next; 0 on the last.</summary>
    public int m_lExpRequired;

    /// <summary>From level 1 on.</summary>
    public long m_lExpCumulated;

    public int m_iCreditMaxSupply;
    public int m_iZeroduzeMaxSupply;

    /// <summary>Timed recharges stop there.</summary>
    public long m_ZeroduzeCap;

    public int m_ZeroduzeLevelupReward;

    /// <summary>By one timed recharge.</summary>
    public long m_RechargeZeroduze;

    public string m_strLevelUpDesc = "";

    /// <summary>
    /// Find searches by this value, so the level serves as the id of the row.
    /// </summary>
    public int Key => m_iLevel;

    /// <summary>
    /// The cast makes this a division of fractions; with whole numbers a supply smaller than the
    /// number of minutes would give a rate of 0.
    /// </summary>
    public float m_iCreditPerMinute => (float)m_iCreditMaxSupply / ZVMConst.MAX_AUTO_SUPPLY_ACCUMULATE_MINUTES;

    public float m_iZeroduzePerMinute => (float)m_iZeroduzeMaxSupply / ZVMConst.MAX_AUTO_SUPPLY_ACCUMULATE_MINUTES;

    public static ZVMUserExpTemplet? Find(int key) => ZVMTempletContainer<ZVMUserExpTemplet>.Find(key);

    public static ZVMUserExpTemplet? LoadFromLUA(ZVMLua lua)
    {
        var templet = new ZVMUserExpTemplet();
        lua.GetData("m_iLevel", ref templet.m_iLevel);
        lua.GetData("m_lExpRequired", ref templet.m_lExpRequired);
        lua.GetData("m_lExpCumulated", ref templet.m_lExpCumulated);
        lua.GetData("m_iCreditMaxSupply", ref templet.m_iCreditMaxSupply);
        lua.GetData("m_iZeroduzeMaxSupply", ref templet.m_iZeroduzeMaxSupply);
        // The column names of the cap and of the level-up reward differ from the field names, so
        // renaming a field must leave these strings as they are.
        lua.GetData("m_Zeroduze_MaxCap_Level", ref templet.m_ZeroduzeCap);
        lua.GetData("m_Zeroduze_Reward_Level", ref templet.m_ZeroduzeLevelupReward);
        lua.GetData("m_RechargeZeroduze", ref templet.m_RechargeZeroduze);
        lua.GetData("m_strLevelUpDesc", ref templet.m_strLevelUpDesc);
        return lua.Named(templet);
    }

    /// <summary>
    /// The fraction is cut off and the result limited to the greatest supply: at 0.5 a minute, 5
    /// minutes give 2, and a very long time gives m_iCreditMaxSupply.
    /// </summary>
    public int CalculateAutoSupplyCredit(int durationMinute) => Supply(m_iCreditPerMinute, durationMinute, m_iCreditMaxSupply);

    public int CalculateAutoSupplyZeroduze(int durationMinute) => Supply(m_iZeroduzePerMinute, durationMinute, m_iZeroduzeMaxSupply);

    /// <summary>Whole minutes until the supply has produced so much; 0 at a level without a supply.</summary>
    public int CalcAutoSupplyZeroduzeRemainMinute(long remainValue) =>
        m_iZeroduzeMaxSupply == 0 ? 0 : (int)(remainValue / m_iZeroduzePerMinute);

    /// <summary>
    /// Zero is allowed for experience and supplies, since the last level needs none and a level may
    /// have no supply. The level and the timed recharge must be above zero.
    /// </summary>
    public void Validate()
    {
        Check(m_iLevel > 0, "m_iLevel <= 0", nameof(m_iLevel), m_iLevel);
        Check(m_lExpRequired >= 0, "m_lExpRequired < 0", nameof(m_lExpRequired), m_lExpRequired);
        Check(m_lExpCumulated >= 0, "m_lExpCumulated < 0", nameof(m_lExpCumulated), m_lExpCumulated);
        // The rate has the sign of the supply it is derived from, so a negative supply is reported
        // here under the name of the rate, ahead of the check on the supply itself.
        Check(m_iCreditPerMinute >= 0, "m_iCreditPerMinute < 0", nameof(m_iCreditPerMinute), m_iCreditPerMinute);
        Check(m_iCreditMaxSupply >= 0, "m_iCreditMaxSupply < 0", nameof(m_iCreditMaxSupply), m_iCreditMaxSupply);
        Check(m_iZeroduzePerMinute >= 0, "m_iZeroduzePerMinute < 0", nameof(m_iZeroduzePerMinute), m_iZeroduzePerMinute);
        Check(m_iZeroduzeMaxSupply >= 0, "m_iZeroduzeMaxSupply < 0", nameof(m_iZeroduzeMaxSupply), m_iZeroduzeMaxSupply);
        Check(m_RechargeZeroduze > 0, "m_RechargeZeroduze <= 0", nameof(m_RechargeZeroduze), m_RechargeZeroduze);
    }

    // Single precision and truncation throughout: the server computes the same numbers.
    static int Supply(float perMinute, int minutes, int most) => Math.Min((int)(perMinute * minutes), most);

    /// <summary>
    /// The message is formatted with the invariant culture, so numbers in the log look the same on
    /// every machine.
    /// </summary>
    void Check(bool good, string fault, string name, IFormattable value)
    {
        if (!good)
        {
            Log.ErrorAndExit(FormattableString.Invariant($"[AutoSupply] {fault}, id:{m_iLevel} {name}:{value}"));
        }
    }
}
