using System.Collections;
using Skyline.Engine.Coroutines;
using Skyline.Units.Attributes;

namespace Skyline.Units.Player;

/// <summary>Waits for the player's hero.</summary>
public static class PlayerProviderExtensions
{
    /// <summary>Ends once a fallen hero has got up or another has taken his place; costs no frame if he stands.</summary>
    public static IEnumerator UntilHeroStands(this IPlayerProvider playerProvider)
    {
        if (!IsStanding())
        {
            yield return Wait.Until(IsStanding);
        }

        bool IsStanding() =>
            playerProvider.Player is { IsExist: true } hero && !UnitUtils.HasAnyAttribute(hero, UnitAttributesUtility.DeadAttributes);
    }
}
