using System.Numerics;

namespace Veltrane.Engine.Tests;

/// <summary>Has a field of every kind that a layout can write.</summary>
public sealed class LayoutProbe : Component
{
    public int m_Number = 7;
    public float m_Float;
    public bool m_Flag;
    public string m_Text = "default";
    public DayOfWeek m_Day;
    public AttributeTargets m_Flags;
    public Color m_Color;
    public Vector2 m_Vector;
    public Vector4 m_Margins;
    public SceneObject? m_Object;
    public LayoutProbe? m_Probe;
    public ILayoutProbe? m_Interface;
    public List<SceneObject> m_Objects = [];
    public string[] m_Words = [];
    public LayoutProbeRecord? m_Record;
    public List<LayoutProbeRecord> m_Records = [];
    public Texture? m_Texture;
    public object? m_Unwritable;
    public ListenerList? m_OnClick;

    float limit;

    public float Limit
    {
        get => limit;
        set => limit = value;
    }

    /// <summary>Kept below the limit, like a slider's value: only right when the limit was set before.</summary>
    public float Limited
    {
        get;
        set => field = Math.Min(value, limit);
    }

    public ListenerList<float> ValueChanged { get; } = new();

    [NotInLayout]
    public List<string> Heard { get; } = [];

    public void Hear() => Heard.Add("called");

    public void HearFloat(float value) => Heard.Add($"float {value}");

    public void HearObject(SceneObject value) => Heard.Add(value.Name);

    protected override void OnCreated() => Heard.Add($"created with {m_Text}");
}

public interface ILayoutProbe;

public sealed class LayoutProbeOther : Component, ILayoutProbe;

public sealed class LayoutProbeStrict : Component
{
    public SceneObject m_Needed = null!;
    public SceneObject? m_Optional;
    public LayoutProbe m_AlsoNeeded = null!;
}

[LayoutRecord]
public sealed class LayoutProbeRecord
{
    public string Key = "";
    public SceneObject? Target;
    public List<LayoutProbeRecord> Inner = [];
}
