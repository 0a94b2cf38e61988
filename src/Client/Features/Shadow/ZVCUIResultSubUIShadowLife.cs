/*
 * Shows on the result page how many lives a palace battle has cost. SetData has to come first,
 * since it decides whether the page is needed and stores both counts that InnerProcess reads.
 */
using System.Collections;
using static Veltrane.Client.ZVCUIResult;

namespace Veltrane.Client;

public sealed class ZVCUIResultSubUIShadowLife : ResultScorePage
{
    const string Alive = "ZVM_UI_SHADOW_READY_LIFE";

    int m_prevLife;
    int m_updateLife;

    public List<Animator> m_lstLife = [];

    public void SetData(BATTLE_RESULT_TYPE resultType, int prevLife, int currLife)
    {
        ProcessRequired = resultType == BATTLE_RESULT_TYPE.BRT_LOSE && currLife < prevLife;
        (m_prevLife, m_updateLife) = (prevLife, currLife);
    }

    protected override IEnumerator InnerProcess(bool bAutoSkip)
    {
        foreach (var (i, life) in m_lstLife.Index())
        {
            // With 3 lives before and 2 now, indexes 0 and 1 play alive, 2 plays "_DOWN" and later
            // ones play "_OFF".
            life.Play(
                i < m_updateLife ? Alive
                : i < m_prevLife ? $"{Alive}_DOWN"
                : $"{Alive}_OFF"
            );
        }

        return Stand(bAutoSkip, UI_END_DELAY_TIME, m_lstLife.ElementAtOrDefault(m_prevLife - 1));
    }
}
