using System.Globalization;
using System.Xml.Linq;

namespace Veltrane.Packer;

/// <summary>
/// How long somebody winds up for a great blow stands in his battle file, in his drawing, in the effect that tells of it, and in the darkness
/// of the street. If his movement is the shortest, he stands there again before the blow, which then never comes.
/// </summary>
static class WindUps
{
    /// <summary>Light may return so much before the blow.</summary>
    const float Dusk = 0.25f;

    public static IEnumerable<string> Wrong(ZVMUnitTempletBase unit, ZVMUnitTemplet templet, CheckedContent content)
    {
        foreach (var state in templet.m_dicZVMUnitState.Values.Where(static state => state.m_DangerCharge.m_fChargeTime > 0))
        {
            var time = state.m_DangerCharge.m_fChargeTime;
            var who = Invariant($"{unit.m_UnitStrID} winds up for {time} seconds in {state.m_StateName}");
            var movement =
                ZVMAnimDataManager.GetAnimTimeMax(unit.m_SpriteBundleName, unit.m_SpriteName, state.m_AnimName) / state.m_fAnimSpeed;
            if (!state.m_bAnimLoop && movement <= time)
            {
                yield return Invariant($"{who}, but the movement {state.m_AnimName} ends after {movement:0.##}, and the blow never comes");
            }

            foreach (var effect in state.m_listZVMEventEffect.Where(static effect => effect.m_bStateEndStop))
            {
                if (effect.m_fEventTime + LengthOf(effect.m_EffectName, content) < time)
                {
                    yield return Invariant($"{who}, but {effect.m_EffectName} ends before that");
                }
            }

            foreach (var dark in state.m_listZVMEventFadeWorld)
            {
                var end = dark.m_fEventTimeMin + dark.m_fMapColorKeepTime + dark.m_fMapColorReturnTime;
                if (end > time || end < time - Dusk)
                {
                    yield return Invariant(
                        $"{who}, but it is dark for {end:0.##}: m_fMapColorKeepTime should be {time - Dusk / 5 - end + dark.m_fMapColorKeepTime:0.##}"
                    );
                }
            }
        }
    }

    static string Invariant(FormattableString text) => FormattableString.Invariant(text);

    /// <summary>Without an end of its own it lasts as long as it may.</summary>
    static float LengthOf(string effect, CheckedContent content) =>
        content.Assets.FirstOrDefault(file => file.Extension == ".xml" && file.Name == effect) is { } file
        && XDocument.Parse(file.ReadText()).Root?.Attribute("time")?.Value is { } time
            ? float.Parse(time, CultureInfo.InvariantCulture)
            : float.MaxValue;
}
