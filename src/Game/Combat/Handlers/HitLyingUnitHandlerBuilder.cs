/*
 * Passes itself to each handler it builds, so they all read the same ProlongLyingDuration, which
 * is false unless configured.
 */
using Skyline.Engine.Core.Injection;
using Skyline.Units;

namespace Skyline.Combat.Handlers;

/// <summary>Settings of a <see cref="HitLyingUnitHandler"/>.</summary>
public sealed class HitLyingUnitHandlerBuilder : AbstractDamageHandlerBuilder
{
    public bool ProlongLyingDuration { get; init; }

    public override IDamageHandler Build(IUnit unit, Container container) => new HitLyingUnitHandler(unit, this);
}
