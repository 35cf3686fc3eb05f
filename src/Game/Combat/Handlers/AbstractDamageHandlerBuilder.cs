using Skyline.Engine.Core.Injection;
using Skyline.Units;

namespace Skyline.Combat.Handlers;

/// <summary>Configures a handler; one is built per unit.</summary>
public abstract class AbstractDamageHandlerBuilder
{
    public virtual string Name => GetType().Name.Replace("HandlerBuilder", "");

    public abstract IDamageHandler Build(IUnit unit, Container container);
}
