using Skyline.Engine.Core.Injection;
using Skyline.Units;

namespace Skyline.Combat.Handlers;

/// <summary>Builds a handler that has no settings.</summary>
public abstract class DamageHandlerBuilder<T> : AbstractDamageHandlerBuilder where T : class, IDamageHandler
{
    public override IDamageHandler Build(IUnit unit, Container container) => container.Instantiate<T>(unit);
}
