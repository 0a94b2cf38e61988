using System.Numerics;
using static Veltrane.Model.ZVM_UNIT_EVENT_MARK;

namespace Veltrane.Client;

// What is seen of the host's records: numbers, and the marks that it attaches to a unit.
public sealed partial class ZVCUnitClient
{
    /// <summary>Seconds between the numbers of one record.</summary>
    const float NumberGap = 0.2f;

    /// <summary>Seconds until a number has faded enough for the next to take its place.</summary>
    const float NumberTime = 0.55f;
    const int NumberRows = 3;

    /// <summary>Higher up a number would stand among those of the unit behind.</summary>
    const int NumberRowsInCrowd = 2;

    /// <summary>Numbers that begin higher would push the texts above them behind the HUD.</summary>
    const float HighestNumber = 470;

    /// <summary>Of the victim's HP. In a crowd such blows have smaller numbers, and none where there is no room.</summary>
    const float ScratchRate = 0.05f;
    const string ChestBone = "BIP01_SPINE1";

    /// <summary>Numbers take these places in turn: those that come close together would cover one another.</summary>
    static readonly Vector3[] NumberPlaces = [new(0, 0, 0), new(-46, 12, 0), new(46, 18, 0), new(-20, 28, 0), new(34, 4, 0)];

    int numbersShown;

    /// <summary>Above the gauge, and above the button of an ultimate that is ready.</summary>
    Vector3 NumberPoint
    {
        get
        {
            var gauge = GaugePoint;
            var above = m_UNIT_GAGE is { IsBrief: false, m_UNIT_SKILL.ActiveSelf: true } ? 116 : 22;
            return gauge with { Y = Math.Min(gauge.Y + above, HighestNumber) };
        }
    }

    public override void OnRecv(ZVMUnitSyncData cZVMUnitSyncData)
    {
        var appears = !IsShown && cZVMUnitSyncData.GetHP() > 0;
        if (appears)
        {
            // It may be drawn before its first step, and the record's numbers need its place.
            m_UnitSyncData.m_bRight = cZVMUnitSyncData.m_bRight;
            SetDataObject(0);
            ActiveObject(true);
        }

        base.OnRecv(cZVMUnitSyncData);
    }

    protected override void SyncDamageData(List<ZVMDamageData> listDamageData)
    {
        base.SyncDamageData(listDamageData);
        for (var i = 0; i < listDamageData.Count; i++)
        {
            if (listDamageData[i].m_ZVM_DAMAGE_RESULT_TYPE < ZVM_DAMAGE_RESULT_TYPE.NDRT_COOL_TIME)
            {
                SyncDamageData_Damage(listDamageData[i], i * NumberGap);
            }
            else if (listDamageData[i].m_ZVM_DAMAGE_RESULT_TYPE == ZVM_DAMAGE_RESULT_TYPE.NDRT_COOL_TIME)
            {
                SyncDamageData_CoolTime(listDamageData[i].m_FinalDamage, i * NumberGap);
            }
        }
    }

    protected override void SyncEventMark(List<byte> listUnitEventMark)
    {
        for (var i = 0; i < listUnitEventMark.Count; i++)
        {
            ShowMark((ZVM_UNIT_EVENT_MARK)listUnitEventMark[i], i * NumberGap);
        }
    }

    void SyncDamageData_Damage(ZVMDamageData data, float delay)
    {
        if (data.m_FinalDamage == 0 || !m_ZVCGameClient.IsShowUI() || BattleStage.IsPowerSaving)
        {
            return;
        }

        if (data.m_ZVM_DAMAGE_RESULT_TYPE == ZVM_DAMAGE_RESULT_TYPE.NDRT_HEAL)
        {
            m_llEffect.Add(StartEffect("AB_FX_BUFF_IN_HEAL", BodyPoint, delay, scale: Templet.m_fBuffEffectScaleFactor));
        }

        ShowDamageNumber(data, delay);
    }

    void ShowDamageNumber(ZVMDamageData data, float delay)
    {
        var option = Options?.UseDamageAndBuffNumberFx ?? GameOptionDamageNumber.Off;
        if (!BattleNumbers.IsShown(data, option))
        {
            return;
        }

        var wanted = NumberPoint + NumberPlaces[numbersShown++ % NumberPlaces.Length];
        var isCrowd = m_ZVCGameClient.Formation.IsCrowd;
        var isScratch = isCrowd && data.m_FinalDamage < GetMaxHP() * ScratchRate;
        var place = m_ZVCGameClient.Numbers.Take(
            wanted,
            BattleNumbers.SizeOf(data, isScratch),
            isScratch ? 1
                : isCrowd ? NumberRowsInCrowd
                : NumberRows,
            m_ZVCGameClient.ShownTime,
            delay,
            NumberTime
        );
        if (place is { } at && StartEffect("AB_FX_DAMAGE_TEXT", at, delay, BattleNumbers.AnimOf(data, isScratch)) is { } number)
        {
            number.DamageTextInit();
            if (number is { m_DamageText: { } label, m_DamageTextCritical: { } caption })
            {
                BattleNumbers.Write(label, data, option, isOurs: !IsTheirs);
                label.Color = caption.Color = BattleNumbers.ColorOf(data, isOurs: !IsTheirs);
            }
        }
    }

    void SyncDamageData_CoolTime(int seconds, float delay)
    {
        var effect = StartEffect("AB_FX_COOLTIME", NumberPoint, delay, seconds >= 1 ? "BASE" : "MINUS");
        effect?.Init_AB_FX_COOLTIME();
        effect
            ?.m_ZVM_UI_HUD_COOLTIME_COUNT_Text
            ?.Text =
                seconds >= 1
                    ? ZVCStringTable.GetString("SI_DP_SKILL_COOLTIME_INC", seconds)
                    : ZVCStringTable.GetString("SI_DP_SKILL_COOLTIME_DEC", seconds);
    }

    void ShowMark(ZVM_UNIT_EVENT_MARK mark, float delay)
    {
        switch (mark)
        {
            case NUEM_GET_AGRO:
                StartEffect("AB_FX_EXCLAMATION_MARK", NumberPoint, delay);
                break;
            case NUEM_RE_RESPAWN_EFFECT or NUEM_TACTICAL_COMMAND_MYTEAM_EFFECT or NUEM_TACTICAL_COMMAND_ENEMY_EFFECT:
                StartEffect("AB_FX_CMN_RECALL", BodyPoint with { X = GaugePoint.X }, delay);
                ZVCSoundManager.PlaySound(UnitResources.RecallSound, 1, ShownX, SoundRange);
                break;
            case NUEM_DISPEL:
                m_llEffect.Add(StartEffect("AB_FX_CMN_DISPEL", PointOf(ChestBone), boneName: ChestBone));
                break;
            case NUEM_INSTA_KILL:
                StartEffect("AB_FX_CMN_INSTANTKILL", PointOf(ChestBone), boneName: ChestBone);
                break;
            case >= NUEM_ADD_RESPAWN_COST0 and <= NUEM_REMOVE_RESPAWN_COST:
                var cost = StartEffect("AB_FX_COST", NumberPoint, delay);
                cost?.Init_AB_FX_COST();
                cost?.m_AB_FX_COST_COUNT_Text?.Text = BattleNumbers.CostTextOf(mark);
                break;
        }
    }
}
