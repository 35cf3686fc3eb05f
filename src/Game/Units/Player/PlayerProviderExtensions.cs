using System.Collections;
using Skyline.Engine.Coroutines;
using Skyline.Units.Attributes;

namespace Skyline.Units.Player;

public static class PlayerProviderExtensions
{
    /// <summary>Waits until a fallen hero has got up or another has taken his place. Costs no frame if he stands.</summary>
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
