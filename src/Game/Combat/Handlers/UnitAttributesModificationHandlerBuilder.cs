using Skyline.Engine.Core.Injection;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Combat.Handlers;

/// <summary>Settings of a <see cref="UnitAttributesModificationHandler"/>.</summary>
public sealed class UnitAttributesModificationHandlerBuilder : AbstractDamageHandlerBuilder
{
    public string HandlerName { get; init; } = "UnitAttributesModificator";

    public List<UnitAttribute> AddAttributes { get; init; } = [];

    public List<UnitAttribute> RemoveAttributes { get; init; } = [];

    public override string Name => HandlerName;

    public override IDamageHandler Build(IUnit unit, Container container) => new UnitAttributesModificationHandler(unit, this);
}
