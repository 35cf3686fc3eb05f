using System.Diagnostics.CodeAnalysis;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Gadgets;

/// <summary>A hero's gadgets, of which it wears at most one of each family.</summary>
public sealed class GadgetSet(GadgetSetState state, IGadgetFactory gadgetFactory)
{
    private readonly GadgetSetState _state = AssertUtils.Required(state);
    private readonly IGadgetFactory _gadgetFactory = AssertUtils.Required(gadgetFactory);

    public IReadOnlyList<Gadget> Gadgets => [.. _state.Gadgets.Select(_gadgetFactory.Create)];

    public IReadOnlyList<string> GadgetFamilyIds => [.. Gadgets.Select(gadget => gadget.FamilyId.ToString()).Distinct()];

    public IReadOnlyList<Gadget> EquippedGadgets => [.. _state.EquippedGadgets.Select(FindGadget).OfType<Gadget>()];

    public Gadget? FindGadget(GadgetId gadgetId)
    {
        AssertUtils.NotEmpty(gadgetId, nameof(gadgetId));
        var gadgetState = _state.Gadgets.Find(gadget => gadget.Id == gadgetId);
        return gadgetState is null ? null : _gadgetFactory.Create(gadgetState);
    }

    public bool HasGadget(GadgetId gadgetId) => FindGadget(gadgetId) is not null;

    public bool IsGadgetEquipped(GadgetId gadgetId)
    {
        AssertUtils.NotEmpty(gadgetId, nameof(gadgetId));
        return EquippedGadgets.Any(gadget => gadget.Id == gadgetId);
    }

    public IReadOnlyList<Gadget> GetGadgetsByFamily(GadgetFamilyId familyId) =>
        [.. Gadgets.Where(gadget => gadget.FamilyId == familyId)];

    public bool CanEquipGadget(GadgetId gadgetId) => FindGadget(gadgetId) is { } gadget && FindEquipped(gadget.FamilyId) is null;

    public bool CanUnequipGadget(GadgetId gadgetId) => FindGadget(gadgetId) is { } gadget && FindEquipped(gadget.FamilyId) is not null;

    public Gadget AddGadget(GadgetId gadgetId)
    {
        var gadget = FindGadget(gadgetId);
        if (gadget is null)
        {
            gadget = _gadgetFactory.Create(gadgetId);
            _state.Gadgets.Add(gadget.State);
        }

        return gadget;
    }

    public void EquipGadget(GadgetId gadgetId)
    {
        if (!CanEquipGadget(gadgetId))
        {
            throw new InvalidOperationException($"The gadget with id {gadgetId} can't be equipped now");
        }

        _state.EquippedGadgets.Add(gadgetId);
    }

    public void UnequipGadget(GadgetId gadgetId)
    {
        if (!CanUnequipGadget(gadgetId))
        {
            throw new InvalidOperationException($"The gadget with id {gadgetId} can't be unequipped now");
        }

        _state.EquippedGadgets.Remove(gadgetId);
    }

    /// <summary>Unequips the family's gadget, if there is one.</summary>
    public bool TryUnequipGadget(GadgetFamilyId gadgetFamilyId, [NotNullWhen(true)] out GadgetId? unequippedGadgetId)
    {
        AssertUtils.NotEmpty(gadgetFamilyId, nameof(gadgetFamilyId));
        unequippedGadgetId = FindEquipped(gadgetFamilyId)?.Id;
        return unequippedGadgetId is not null && _state.EquippedGadgets.Remove(unequippedGadgetId);
    }

    private Gadget? FindEquipped(GadgetFamilyId familyId) => EquippedGadgets.FirstOrDefault(gadget => gadget.FamilyId == familyId);
}
