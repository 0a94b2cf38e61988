/*
 * Checks the ranges of one loaded stat row and reports what is wrong to ZVMTempletError, without
 * changing the row or stopping the load. Validate chooses the checks by ApplyType, so Initialize
 * must have run before it. One row can give several reports.
 */
namespace Veltrane.Model;

public sealed partial class ZVMEquipRandomStatTemplet
{
    public void Validate()
    {
        if (ApplyType == StatApplyType.Multipliable)
        {
            ValidateRate();
        }
        else
        {
            ValidateValue();
        }
    }

    void ValidateRate()
    {
        var (value, rate) = ($"{m_MinStatValue}~{m_MaxStatValue}", $"{m_MinStatRate}~{m_MaxStatRate}");
        // Catches a half-filled value range: values 0~5 with rates 0.01~0.05 become Multipliable,
        // as one value is 0, and are reported here.
        Check(m_MinStatValue > 0 || m_MaxStatValue > 0, $"multipliable 타입이 덧셈수치를 가짐. rate:{value}");
        Check(m_MinStatRate > m_MaxStatRate, $"multipliable min~max 수치이상. value:{rate}");
        Check(m_MinStatRate >= 1 || m_MaxStatRate >= 1, $"multipliable min~max 수치 1.0 초과. value:{rate}");
    }

    /// <summary>Main stats are whole numbers, all others parts of one.</summary>
    void ValidateValue()
    {
        var (value, rate) = ($"{m_MinStatValue}~{m_MaxStatValue}", $"{m_MinStatRate}~{m_MaxStatRate}");
        if (ZVMUnitStatManager.IsMainStat(m_StatType))
        {
            Check(m_MinStatValue < 1 || m_MaxStatValue < 1, $"1차스탯 min~max 덧셈(value) 수치 1.0 미만. value:{value}");
        }
        else if (m_MinStatValue >= 1 || m_MaxStatValue >= 1)
        {
            Report($"2차스탯 min~max 덧셈(value) 수치 1.0 이상. value:{value}");
        }
        else
        {
            // Reached only when both ends are below 1, so it judges penalties: -1.5~-0.2 is
            // reported, -0.5~-0.2 passes.
            Check(m_MinStatValue <= -1 || m_MaxStatValue <= -1, $"2차스탯(음수) min~max 덧셈(value) 수치 -1.0 이하. value:{value}");
        }

        Check(m_MinStatRate > 0 || m_MaxStatRate > 0, $"addable 타입이 비율수치를 가짐. rate:{rate}");
        Check(m_MinStatValue > m_MaxStatValue, $"addable min~max 수치이상. value:{value}");
        // The product is negative only for ends of opposite sign, such as -0.1~0.2.
        Check(m_MinStatValue * m_MaxStatValue < 0, $"addable min~max값의 부호가 다름. value:{value}");
    }

    void Check(bool isWrong, string message)
    {
        if (isWrong)
        {
            Report(message);
        }
    }

    void Report(string message) => ZVMTempletError.Add($"{DebugName} {message}");
}
