using Skyline.Units;

namespace Skyline.Skills.Framework.Passive;

/// <inheritdoc cref="AddAttributesModel"/>
public sealed class AddAttributesPassiveSkill(AddAttributesModel model, IUnit unit) : AbstractPassiveSkill<AddAttributesModel>(model, unit)
{
    protected override void EnableOnUnit() => Unit.State.Attributes.TryApply(Model.Attributes);

    protected override void DisableOnUnit() => Unit.State.Attributes.TryRemove(Model.Attributes);
}
