using Skyline.Metagame.Core.Identifiers;
using Skyline.Utilities;

namespace Skyline.Metagame.Core.Contents;

/// <summary>Gives a gadget.</summary>
public sealed class GadgetContent : IUniqueContent
{
    public GadgetContent(GadgetId gadgetId)
    {
        AssertUtils.NotEmpty(gadgetId, nameof(gadgetId));
        GadgetId = gadgetId;
    }

    public GadgetId GadgetId { get; private set; }

    public bool EquipImmediately { get; set; }

    public bool IsMatch(IContent? other) => other is GadgetContent same && same.GadgetId == GadgetId;

    /// <summary>Makes a copy that doesn't ask to be equipped: only the original does.</summary>
    public IContent Clone() => new GadgetContent(GadgetId);
}
