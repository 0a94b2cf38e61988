namespace Veltrane.Client;

public sealed partial class ZVC_FX_DELAY_EXECUTER
{
    void Execute()
    {
        // An entry may stop or restart this very executer: the pass then ends, or it never would.
        var now = Math.Min(PlaybackTime, Duration);
        while (Enabled && next < sorted.Length && sorted[next] is { enabled: true } entry && entry.m_StartTime <= now)
        {
            var after = ++next;
            if (entry.m_Obj != null && !Act(entry.m_Type, entry.m_Obj))
            {
                EffectWorld.Warn(this, "Can not found Receiver Object -> " + entry.m_Obj.Name);
            }

            if (next != after)
            {
                return;
            }
        }
    }

    /// <summary>False where the object has nothing that could do it.</summary>
    static bool Act(ExecuteType type, SceneObject target)
    {
        switch (type)
        {
            case ExecuteType.Enable or ExecuteType.Disable:
                target.SetActive(type == ExecuteType.Enable);
                return true;
            case ExecuteType.Restart:
                return Tell<ZVC_FXM_PLAYER>(target, static player => player.Restart())
                    || Tell<ZVC_FX_DELAY_EXECUTER>(target, static executer => executer.Restart());
            case ExecuteType.Play:
                return Tell<ZVC_FXM_PLAYER>(target, static player => player.Play())
                    || Tell<ZVC_FX_DELAY_EXECUTER>(target, static executer => executer.Play());
            case ExecuteType.Stop:
                return Tell<ZVC_FXM_PLAYER>(target, static player => player.Stop())
                    || Tell<ZVC_FX_DELAY_EXECUTER>(target, static executer => executer.Stop());
            case ExecuteType.Setparent:
                return Tell<ZVC_FX_ACTIVE_ON_WORLD_SPACE>(target, static part => part.SetParent());
            case ExecuteType.Reparent:
                return Tell<ZVC_FX_ACTIVE_ON_WORLD_SPACE>(target, static part => part.ReParent());
            case ExecuteType.Execute:
                return Tell<ZVC_FX_EVENT>(target, static receiver => receiver.Execute());
            default:
                return true;
        }
    }

    static bool Tell<T>(SceneObject target, Action<T> action)
        where T : Component
    {
        if (target.GetComponent<T>() is not { } receiver)
        {
            return false;
        }

        action(receiver);
        return true;
    }
}
