namespace Veltrane.Client;

/// <summary>A mark for each command module that a ship can have, lit for those that it has.</summary>
public sealed class ModuleSteps : Component
{
    public List<Image> m_lstModuleStep = [];

    public void SetData(int modules)
    {
        foreach (var (index, mark) in m_lstModuleStep.Index())
        {
            mark.Color = index < modules ? Palette.Info : Palette.Line;
        }
    }
}
