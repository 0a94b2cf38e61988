/*
 * Drives a gauge of two images, one filling as time passes and the other as damage or hits add up.
 * The constructor starts the load, LoadComplete hides the gauge and finds its images, and
 * OpenDangerCharge stores the limits and shows it. Between charges m_bOpen is false, and SetPos
 * and Update then do nothing.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>A race, shown on a unit that charges a heavy attack: its time against the damage or hits that break the charge.</summary>
public sealed class ZVCASDangerChargeUI : ZVCASInstance
{
    const string Name = "AB_FX_UI_DANGER";
    const string Bars = "AB_FX_UI_DANGER/DANGER_GAUGE/DANGER_GAUGE_BACK/";

    Image? m_DANGER_CHARGE_WAIT_TIME_Image;
    Image? m_DANGER_CHARGE_DAMAGE_Image;
    bool m_bOpen;
    float m_fTimeMax;
    float m_fDamageMax;
    float m_fHitCountMax;

    public ZVCASDangerChargeUI(bool bAsync)
        : base(ZVM_OBJECT_POOL_TYPE.NOPT_ZVCASDangerChargeUI, "", "")
    {
        m_bUnloadable = true;
        Load(bAsync);
    }

    protected override (string Bundle, string Asset) Template => (Name, Name);

    public override bool LoadComplete()
    {
        if (Instance is not { } gauge)
        {
            return false;
        }

        CloseDangerCharge();
        BattleStage.MoveUnder(gauge, BattleStage.Viewers);
        m_DANGER_CHARGE_WAIT_TIME_Image = gauge.Find(Bars + "DANGER_CHARGE_WAIT_TIME")?.GetComponent<Image>();
        m_DANGER_CHARGE_DAMAGE_Image = gauge.Find(Bars + "DANGER_CHARGE_DAMAGE")?.GetComponent<Image>();
        return true;
    }

    /// <summary>
    /// Opening the instance leaves the gauge hidden; it appears with OpenDangerCharge.
    /// </summary>
    public override void Open() => CloseDangerCharge();

    public override void Close() => CloseDangerCharge();

    /// <param name="fDamageMax">0 where hits break the charge.</param>
    public void OpenDangerCharge(float fTimeMax, float fDamageMax, float fHitCountMax)
    {
        (m_bOpen, m_fTimeMax, m_fDamageMax, m_fHitCountMax) = (true, fTimeMax, fDamageMax, fHitCountMax);
        // Works only because m_bOpen is already set above; with the whole time remaining, both
        // bars start empty.
        Update(fTimeMax, 0, 0);
        Instance?.Show();
    }

    public void CloseDangerCharge()
    {
        m_bOpen = false;
        Instance?.Hide();
    }

    public void SetPos(Vector3 pos)
    {
        if (m_bOpen)
        {
            Instance?.LocalPosition = pos;
        }
    }

    public void Update(float fRemainTime, float fDamage, float fHitCount)
    {
        if (m_bOpen)
        {
            // Fills with the time that has passed: with 4 seconds in all and 1 remaining, (4 - 1)
            // / 4 = 0.75.
            m_DANGER_CHARGE_WAIT_TIME_Image?.FillAmount = (m_fTimeMax - fRemainTime) / m_fTimeMax;
            // A damage limit goes before a hit limit; with no damage limit, 3 hits of 5 fill 0.6,
            // and with neither limit the bar stays empty.
            m_DANGER_CHARGE_DAMAGE_Image?.FillAmount =
                m_fDamageMax > 0 ? fDamage / m_fDamageMax
                : m_fHitCountMax > 0 ? fHitCount / m_fHitCountMax
                : 0;
        }
    }
}
