using System.Reflection;

namespace Veltrane.Engine;

/// <remarks>
/// <c>&lt;Click to="#Screen" call="Open" with="3"/&gt;</c>: without <c>to</c> the own object is meant, without <c>with</c> a method
/// that takes something gets the event's own value.
/// </remarks>
sealed partial class LayoutReader
{
    ListenerPlan ReadListener(MarkupElement element, Type listType, FieldContext context)
    {
        var plan = new ListenerPlan();
        var target = element.Get("to", "#");
        var method = element.Require("call");
        var constant = element.Get("with");
        element.ReportUnread();
        references.Add(() =>
        {
            if (FindObject(target, context.From, context.Scope, element) is not { } found)
            {
                return;
            }

            foreach (var component in found.Components)
            {
                if (FindMethod(component.Schema.Type, method, constant is not null, EventValue(listType)) is { } fitting)
                {
                    (plan.Target, plan.Method) = (component, fitting);
                    plan.Constant = constant is null
                        ? null
                        : ReadText(constant, fitting.GetParameters()[0].ParameterType, context, element.File, element.Line);
                    return;
                }
            }

            element.Report(
                $"No component of {found.Name} has a public method {method} {(constant is null ? "for this event" : $"that takes \"{constant}\"")}"
            );
        });
        return plan;
    }

    static Type? EventValue(Type? listType)
    {
        for (; listType is not null; listType = listType.BaseType)
        {
            if (listType.IsGenericType)
            {
                return listType.GetGenericArguments()[0];
            }
        }

        return null;
    }

    /// <summary>With a constant a method that takes one value; else one that takes the event's, or nothing.</summary>
    static MethodInfo? FindMethod(Type type, string name, bool hasConstant, Type? eventValue)
    {
        MethodInfo? withoutValue = null;
        foreach (var method in type.GetMethods(BindingFlags.Public | BindingFlags.Instance))
        {
            if (method.Name != name || method.IsGenericMethod)
            {
                continue;
            }

            switch (method.GetParameters())
            {
                case [] when !hasConstant:
                    withoutValue = method;
                    break;
                case [var only]
                    when hasConstant
                        ? ValueKinds.Of(only.ParameterType) != ValueKind.None
                        : only.ParameterType.IsAssignableFrom(eventValue):
                    return method;
            }
        }

        return withoutValue;
    }
}
