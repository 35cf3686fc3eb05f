/*
 * Turns a hotkey action into the squad member it should select. Slot keys pick by position among
 * the waiting heroes, while the next and previous keys step to a living neighbour.
 */
using Skyline.Metagame.Features.Heroes;
using Skyline.Presentation.Input;

namespace Skyline.Ui.Hud.Squad;

/// <summary>Maps the hero hotkeys to squad members.</summary>
internal static class HeroSquadHotkeys
{
    public static IEnumerable<string> Actions => [.. InputActions.HeroSlots, InputActions.NextHero, InputActions.PreviousHero];

    /// <summary>The member that an input action selects, or null.</summary>
    public static IHeroSquadMember? FindMember(IReadOnlyList<IHeroSquadMember> members, string action)
    {
        if (action is InputActions.NextHero or InputActions.PreviousHero)
        {
            return FindLivingNeighbour(members, isNext: action == InputActions.NextHero);
        }

        for (var slot = 0; slot < InputActions.HeroSlots.Count; slot++)
        {
            if (InputActions.HeroSlots[slot] == action)
            {
                // The selected hero takes no slot: in A, B, C with B selected, slot 0 is A and
                // slot 1 is C. Health is not checked, and a slot past the end gives null.
                return members.Where(static member => !member.IsSelected).ElementAtOrDefault(slot);
            }
        }

        return null;
    }

    private static IHeroSquadMember? FindLivingNeighbour(IReadOnlyList<IHeroSquadMember> members, bool isNext)
    {
        // Orders the others as a ring starting after the selected hero: in A, B, C, D with C
        // selected that is D, A, B, so next is D and previous is B. Null if no other member is
        // alive.
        var after = members.SkipWhile(static member => !member.IsSelected).Skip(1);
        var before = members.TakeWhile(static member => !member.IsSelected);
        var living = after.Concat(before).Where(static member => member.HealthNormalized.Value > 0f);
        return isNext ? living.FirstOrDefault() : living.LastOrDefault();
    }
}
