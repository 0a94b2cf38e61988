/*
 * Holds every parameter as a float, with switches and triggers as 1 or 0, so all setters and
 * getters end in SetFloat or GetFloat. A layer asks Allows for a way out of its state and calls
 * UseTriggers before it enters the target.
 */
namespace Veltrane.Engine;

/// <remarks>Parameters need no declaration: one that was never set is 0 or false.</remarks>
public sealed partial class Animator
{
    /// <summary>Stays set until a transition uses it.</summary>
    public void SetTrigger(string name) => SetFloat(name, 1);

    public void ResetTrigger(string name) => SetFloat(name, 0);

    public void SetInteger(string name, int value) => SetFloat(name, value);

    public void SetBool(string name, bool value) => SetFloat(name, value ? 1 : 0);

    public bool GetBool(string name) => GetFloat(name) != 0;

    public void SetFloat(string name, float value)
    {
        // Waking may restart the animator and clear the parameters, so a value written before it
        // could be lost.
        Wake();
        parameters[name] = value;
    }

    public float GetFloat(string name)
    {
        Wake();
        return parameters.GetValueOrDefault(name);
    }

    /// <summary>
    /// All conditions must hold; with none, the transition is allowed.
    /// </summary>
    internal bool Allows(AnimatorTransition transition)
    {
        foreach (var condition in transition.Conditions)
        {
            if (!condition.Holds(parameters.GetValueOrDefault(condition.Parameter)))
            {
                return false;
            }
        }

        return true;
    }

    internal void UseTriggers(AnimatorTransition transition)
    {
        foreach (var condition in transition.Conditions)
        {
            // Compared parameters keep their value; only triggers are spent.
            if (condition.Compare == AnimatorCompare.Triggered)
            {
                parameters[condition.Parameter] = 0;
            }
        }
    }
}
