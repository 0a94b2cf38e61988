/*
 * Stores room presets in a list whose indexes equal the presetId values. SetPresetCount makes the
 * slots, and SetPreset fills only slots that exist.
 */
namespace Veltrane.Model;

// A preset's id is its place in the list.
public sealed partial class ZVCOfficeData
{
    List<ZVMOfficePreset> m_lstOfficePreset = [];

    public int GetPresetCount() => m_lstOfficePreset.Count;

    public ZVMOfficePreset? GetPreset(int index) => m_lstOfficePreset.ElementAtOrDefault(index);

    /// <summary>Only ever adds.</summary>
    public void SetPresetCount(int newCount)
    {
        while (m_lstOfficePreset.Count < newCount)
        {
            // Count is read before the Add, so the new id equals its index.
            m_lstOfficePreset.Add(new() { presetId = m_lstOfficePreset.Count });
        }
    }

    public void SetPreset(ZVMOfficePreset? preset)
    {
        // Null and ids outside the list are ignored.
        if (preset is { presetId: >= 0 } && preset.presetId < m_lstOfficePreset.Count)
        {
            m_lstOfficePreset[preset.presetId] = preset;
        }
    }

    public void ChangePresetName(int index, string name) => GetPreset(index)?.name = name;
}
