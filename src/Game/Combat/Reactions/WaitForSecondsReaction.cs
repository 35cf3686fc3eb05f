using Skyline.Units;
using Skyline.Utilities.Coroutines;

namespace Skyline.Combat.Reactions;

/// <summary>A pause between two steps of a sequence.</summary>
public sealed class WaitForSecondsReaction(IUnit unit) : UnitReaction<WaitForSecondsReactionData>(unit)
{
    protected override void Start() => CoroutineContainer.Start(CoroutineExtention.WaitAndStart(Data.Duration, Complete));
}
