/*
 * Fills the labels and the row of grade icons from a room's score and grade. The limit and the
 * charging hours come from the grade's table row, and without a row both labels stay empty.
 */
namespace Veltrane.Client;

/// <summary>How comfortable a room is, and how fast hearts fill there.</summary>
public sealed class ZVCUIComOfficeEnvScore : Component
{
    const string m_strSpriteBundleName = "ab_ui_office_sprite";

    public Label m_lbEnvScore = null!;
    public Label m_lbEnvInformation = null!;

    /// <summary>The score that the next grade begins at.</summary>
    public Label m_lbNextGrade = null!;

    /// <summary>From the lowest grade.</summary>
    public List<Image> m_GradeStep = [];
    public string m_offIconName = "";
    public string m_onIconName = "";

    public void UpdateEnvScore(ZVMOfficeRoom? room)
    {
        if (room is null)
        {
            (m_lbEnvScore.Text, m_lbNextGrade.Text, m_lbEnvInformation.Text) = ("-", "", "");
            return;
        }

        var grade = ZVMOfficeGradeTemplet.Find(room.grade);
        m_lbEnvScore.Text = $"{room.interiorScore:N0}";
        // ScoreMax still belongs to the grade: a maximum of 499 gives "/ 500". The last row in
        // Templets counts as the top grade and has no next score, so the order of the table
        // matters.
        m_lbNextGrade.Text = grade is null || grade == ZVMOfficeGradeTemplet.Templets[^1] ? "" : $"/ {grade.ScoreMax + 1:N0}";
        m_lbEnvInformation.Text = grade is null ? "" : ZVCStringTable.GetString("SI_DP_OFFICE_LOYALTY_SPEED", grade.ChargingTimeHour);
        foreach (var (i, step) in m_GradeStep.Index())
        {
            // Grade values count from 0, so a grade of 2 lights steps 0, 1 and 2.
            var name = i <= (int)room.grade ? m_onIconName : m_offIconName;
            ZVCUtil.SetImageSprite(step, ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(m_strSpriteBundleName, name), true);
        }
    }
}
