namespace Veltrane.Client;

/// <summary>Shows a sign now and then, and goes on at once.</summary>
public sealed class BTOfficeEmotion : BTOfficeActionBase
{
    public SharedString AnimName = "";

    /// <summary>Percent.</summary>
    public int Probability = 30;

    /// <summary>The sign to show where none is named.</summary>
    public ZVCUIComCharacterEmotion.Type eEmotion;
    public float m_fSpeed = 1;

    protected override bool Begin(ZVCOfficeCharacter character, ZVCOfficeBuildingBase room)
    {
        if (ZVMRandom.Range(0, 100) >= Probability)
        {
            return true;
        }

        if (AnimName.Value.Length > 0)
        {
            character.PlayEmotion(AnimName.Value, m_fSpeed);
        }
        else
        {
            character.PlayEmotion(eEmotion, m_fSpeed);
        }

        return true;
    }
}
