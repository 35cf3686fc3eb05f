using System.Collections;
using Skyline.Engine.Coroutines;
using Skyline.Units.Attributes;
using Skyline.Units.States;

namespace Skyline.Units.Player;

/// <summary>Asks and waits for the player's hero.</summary>
public static class PlayerProviderExtensions
{
    /// <summary>Whether there is a hero who hasn't fallen.</summary>
    public static bool IsHeroUp(this IPlayerProvider playerProvider) =>
        playerProvider.Player is { IsExist: true } hero && !UnitUtils.HasAnyAttribute(hero, UnitAttributesUtility.DeadAttributes);

    public static bool IsHeroTalking(this IPlayerProvider playerProvider) =>
        playerProvider.Player is { IsExist: true, State.Control: UnitControl.Talk };

    /// <summary>Ends once a fallen hero has got up or another has taken his place; costs no frame if he stands.</summary>
    public static IEnumerator UntilHeroStands(this IPlayerProvider playerProvider)
    {
        if (!playerProvider.IsHeroUp())
        {
            yield return Wait.Until(playerProvider.IsHeroUp);
        }
    }
}
