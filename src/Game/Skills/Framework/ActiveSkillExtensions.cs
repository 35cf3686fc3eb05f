using System.Collections;
using Skyline.Units.Events;

namespace Skyline.Skills.Framework;

/// <summary>Helpers for active skills.</summary>
public static class ActiveSkillExtensions
{
    public static IEnumerator WaitUntilCompleteSkill(this IActiveSkill skill)
    {
        while (skill.Status == SkillStatus.Running)
        {
            yield return null;
        }
    }

    /// <summary>What the skill's button is told.</summary>
    internal static ActiveSkillLaunchResponseSignal Answer(this IHasChargesSkill skill, SkillResponseType response) =>
        new(skill.Family, skill.GetCurrentCharges, skill.MaxCharges, skill.ChargeCooldown, skill.TreatChargesAsCooldown, response);
}
