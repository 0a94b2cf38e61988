using System.Numerics;

namespace Veltrane.Client;

// The lines above the gauge that say what a new buff or status does. Those of one moment stack upwards and come one after another.
public sealed partial class ZVCUnitClient
{
    const float BuffTextLine = 42;
    const float BuffTextLetter = 12;

    /// <summary>A row of numbers rises below the lowest text.</summary>
    const float RoomForNumbers = 102;

    /// <summary>The room between two texts, in letters.</summary>
    const int GapLetters = 3;

    /// <summary>Letters from here on, such as Korean ones, are twice as wide.</summary>
    const char FirstWideLetter = '\u1100';
    const float BuffTextTime = 1.2f;

    /// <summary>In a crowd a text wants so many lines for itself, and fewer appear.</summary>
    const int RoomInCrowd = 3;

    readonly List<EffectHandle> m_llBuffTextEffect = [];
    byte m_BuffDescTextPosYIndex;

    static bool ShowsBuffTexts => Options is null or { UseDamageAndBuffNumberFx: GameOptionDamageNumber.On };

    /// <summary>Empty while the battle's UI is hidden.</summary>
    public string GetBuffDescText(ZVMBuffTemplet cZVMBuffTemplet, ZVMBuffSyncData cZVMBuffSyncData) =>
        m_ZVCGameClient.IsShowUI() ? BuffDescription.Of(cZVMBuffTemplet, cZVMBuffSyncData) : "";

    protected override void BuffAffectEffect(ZVMBuffData cZVMBuffData)
    {
        if (cZVMBuffData is { m_ZVMBuffTemplet: { m_bShowBuffText: true } templet, m_BuffSyncData: var sync } && ShowsBuffTexts)
        {
            AddBuffDescString(GetBuffDescText(templet, sync), IsHarmful(cZVMBuffData, templet));
        }
    }

    protected override void BuffLevelChanged(ZVMBuffData cZVMBuffData) => BuffAffectEffect(cZVMBuffData);

    protected override void SyncStatusTimeData(List<ZVMUnitStatusTimeSyncData> listStatusTimeData)
    {
        base.SyncStatusTimeData(listStatusTimeData);
        foreach (var status in listStatusTimeData)
        {
            StatusTimeAffectEffect(status.m_eStatusType);
        }
    }

    void StatusTimeAffectEffect(ZVM_UNIT_STATUS_EFFECT status)
    {
        if (ShowsBuffTexts)
        {
            AddBuffDescString(ZVCUtilString.GetStatusName(status), ZVMUnitStatusTemplet.IsDebuff(status));
        }
    }

    void AddBuffDescString(string text, bool bDebuff)
    {
        if (text.Length == 0 || !IsShown)
        {
            return;
        }

        var (line, size) = (m_BuffDescTextPosYIndex, BuffTextSize(text));
        if (m_ZVCGameClient.Formation.IsCrowd)
        {
            size.Y *= RoomInCrowd;
        }

        if (
            m_ZVCGameClient.BuffTexts.Take(BuffTextPoint(line), size, rows: 1, m_ZVCGameClient.ShownTime, line * NumberGap, BuffTextTime)
            is null
        )
        {
            return;
        }

        m_BuffDescTextPosYIndex++;
        if (StartEffect("AB_FX_BUFF_TEXT", BuffTextPoint(line), line * NumberGap) is { } effect)
        {
            effect.BuffTextInit(line);
            effect.m_BuffText?.Text = text;
            effect.m_BuffText?.Color = bDebuff ? BattleNumbers.Wound : Palette.Text;
            m_llBuffTextEffect.Add(new EffectHandle(effect));
        }
    }

    static Vector2 BuffTextSize(string text)
    {
        var narrow = text.AsSpan().ContainsAnyInRange(FirstWideLetter, char.MaxValue) ? 2 * text.Length : text.Length;
        return new((narrow + GapLetters) * BuffTextLetter, BuffTextLine);
    }

    /// <summary>Texts go along with their units, and so may meet later: the one that is placed second gives way.</summary>
    void KeepClear(ZVCASEffect text, Vector3 at)
    {
        if (
            text is { m_EffectInstant.IsActive: true, m_BuffText: { } label }
            && m_ZVCGameClient.MovingTexts.Take(at, BuffTextSize(label.Text), rows: 1, now: 0, delay: 0, lasts: 1) is null
        )
        {
            text.SetDie();
        }
    }

    Vector3 BuffTextPoint(int line) => NumberPoint + new Vector3(0, RoomForNumbers + (BuffTextLine * line), 0);

    void PlaceBuffTexts()
    {
        for (var i = m_llBuffTextEffect.Count - 1; i >= 0; i--)
        {
            if (m_llBuffTextEffect[i].Effect is { } text)
            {
                var at = BuffTextPoint(text.m_BuffDescTextPosYIndex);
                text.SetPos(at);
                KeepClear(text, at);
                continue;
            }

            m_llBuffTextEffect.RemoveAt(i);
            if (m_BuffDescTextPosYIndex > 1)
            {
                m_BuffDescTextPosYIndex = 0;
            }
        }

        if (m_llBuffTextEffect.Count == 0)
        {
            m_BuffDescTextPosYIndex = 0;
        }
    }

    void EndBuffTexts()
    {
        foreach (var text in m_llBuffTextEffect)
        {
            text.Effect?.SetDie();
        }

        m_llBuffTextEffect.Clear();
        m_BuffDescTextPosYIndex = 0;
    }
}
