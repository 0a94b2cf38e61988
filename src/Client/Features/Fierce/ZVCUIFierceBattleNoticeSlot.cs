/*
 * Puts one boss's face card and name into a slot of the season notice.
 */
namespace Veltrane.Client;

/// <summary>A boss, as the new season is announced.</summary>
public sealed class ZVCUIFierceBattleNoticeSlot : Component
{
    public Image m_BossImage = null!;
    public Label m_BossName = null!;

    public void SetData(string faceCardName, string bossName)
    {
        // Without a card name the image keeps its earlier sprite.
        if (faceCardName.Length > 0)
        {
            m_BossImage.Sprite = ZVCResourceUtility.GetOrLoadAssetResource<Sprite>("ab_unit_face_card", faceCardName);
        }

        m_BossName.Text = bossName;
    }
}
