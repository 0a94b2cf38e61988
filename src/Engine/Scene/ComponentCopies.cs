namespace Veltrane.Engine;

public static class ComponentCopies
{
    /// <summary>Copies the component's whole object and returns the copy's own component: a template is mostly held by its class.</summary>
    public static T Copy<T>(this T template, SceneObject? parent = null)
        where T : Component
    {
        var place = template.Object.Components.IndexOf(template);
        return (T)template.Object.Copy(parent).Components[place];
    }

    static int IndexOf(this IReadOnlyList<Component> components, Component wanted)
    {
        for (var i = 0; i < components.Count; i++)
        {
            if (ReferenceEquals(components[i], wanted))
            {
                return i;
            }
        }

        return -1;
    }
}
