/*
 * Collects a setter and the original speed of each player, delay executer and particle system
 * below the effect, inactive ones included. SetPace multiplies those originals, and
 * FollowBattleSpeed calls it when the battle's speed changes.
 */
namespace Veltrane.Client;

// What runs by the engine's clock follows the battle's speed. Effects with a world skeleton leave that to its driver.
public sealed partial class ZVCASEffect
{
    readonly List<(Action<float> Set, float Own)> paces = [];
    ZVM_GAME_SPEED_TYPE m_ZVM_GAME_SPEED_TYPE;

    void RememberPaces(SceneObject effect)
    {
        ForgetPaces();

        foreach (var player in effect.GetComponentsBelow<ZVC_FXM_PLAYER>(withInactive: true))
        {
            paces.Add((player.SetTimeScale, player.TimeScale));
        }

        foreach (var executer in effect.GetComponentsBelow<ZVC_FX_DELAY_EXECUTER>(withInactive: true))
        {
            paces.Add((pace => executer.TimeScale = pace, executer.TimeScale));
        }

        foreach (var system in effect.GetComponentsBelow<ParticleSystem>(withInactive: true))
        {
            paces.Add((pace => system.SimulationSpeed = pace, system.SimulationSpeed));
        }
    }

    void ForgetPaces() => paces.Clear();

    void FollowBattleSpeed()
    {
        // Outside a running battle the speed is null, and the last pace stays.
        if (paces.Count > 0 && BattleStage.Speed is { } speed && speed != m_ZVM_GAME_SPEED_TYPE)
        {
            m_ZVM_GAME_SPEED_TYPE = speed;
            SetPace(BattleStage.EffectPace(speed));
        }
    }

    /// <summary>
    /// Starting from the original keeps changes from adding up: 2 at a factor of 1.5 gives 3, and
    /// then at 0.6 gives 1.2.
    /// </summary>
    void SetPace(float factor)
    {
        foreach (var (set, own) in paces)
        {
            set(own * factor);
        }
    }
}
