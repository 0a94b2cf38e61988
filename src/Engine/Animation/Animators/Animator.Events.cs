using System.Reflection;

namespace Veltrane.Engine;

/// <remarks>The events of a file call public methods of the components beside the animator, by name.</remarks>
public sealed partial class Animator
{
    readonly Dictionary<AnimatorEvent, LayoutListener?> receivers = [];

    internal List<(string State, float Time, Action Call)> AddedEvents { get; } = [];

    /// <summary>Raised when a layer has left one state for another, or for itself anew.</summary>
    public event Action<AnimatorState, AnimatorState>? Changed;

    /// <summary>Calls back whenever that state passes the time, in seconds from its start.</summary>
    public void AddEvent(string state, float time, Action call) => AddedEvents.Add((state, time, call));

    internal void ReportChange(AnimatorState left, AnimatorState entered) => Changed?.Invoke(left, entered);

    internal void Call(AnimatorEvent call)
    {
        if (!receivers.TryGetValue(call, out var receiver) || receiver is { Target.IsDestroyed: true })
        {
            receivers[call] = receiver = FindReceiver(call);
        }

        receiver?.Invoke();
    }

    LayoutListener? FindReceiver(AnimatorEvent call)
    {
        foreach (var component in Object.Components)
        {
            foreach (var method in component.GetType().GetMethods(BindingFlags.Public | BindingFlags.Instance))
            {
                if (method.Name != call.Method || method.IsGenericMethod)
                {
                    continue;
                }

                switch (method.GetParameters())
                {
                    case []:
                        return new LayoutListener(component, method, passesValue: false, null);
                    case [var only] when TextValue.TryParse(only.ParameterType, call.Argument ?? "", out var value):
                        return new LayoutListener(component, method, passesValue: false, value);
                }
            }
        }

        LogOnce.Warning($"Animator {Data?.Name}: no component of {Object.Name} has a method {call.Method} for \"{call.Argument}\"");
        return null;
    }
}
