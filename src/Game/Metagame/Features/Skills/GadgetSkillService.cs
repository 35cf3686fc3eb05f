using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Entities;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Prices;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Economy;
using Skyline.Metagame.Features.Gadgets;
using Skyline.Metagame.Features.Grants;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Skills;

/// <inheritdoc cref="IGadgetSkillService"/>
public sealed class GadgetSkillService(
    IGameStateStorage gameStateStorage,
    IGadgetProvider gadgetProvider,
    IGadgetSkillTreeModel gadgetSkillTreeModel,
    IContentModel contentModel,
    IPriceModel priceModel) : IGadgetSkillService
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.Required(gameStateStorage);
    private readonly IGadgetProvider _gadgetProvider = AssertUtils.Required(gadgetProvider);
    private readonly IGadgetSkillTreeModel _gadgetSkillTreeModel = AssertUtils.Required(gadgetSkillTreeModel);
    private readonly IContentModel _contentModel = AssertUtils.Required(contentModel);
    private readonly IPriceModel _priceModel = AssertUtils.Required(priceModel);

    public bool IsObtained(SkillId skillId) => _gadgetProvider.Find(skillId)?.HasSkill(skillId) ?? false;

    public bool CanObtain(SkillId skillId) => HasObtainedParentSkills(skillId)
        && _priceModel.CanPayPrice(new Inventory(_gameStateStorage.Get().Inventory), PriceOf(skillId));

    public bool HasObtainedParentSkills(SkillId skillId) =>
        _gadgetProvider.Find(skillId) is { } gadget && _gadgetSkillTreeModel.CanObtainSkill(gadget, skillId);

    public void Obtain(SkillId skillId)
    {
        var gadget = OwnerOf(skillId);
        if (!CanObtain(skillId))
        {
            throw new InvalidOperationException($"Can't obtain skill {skillId} for gadget {gadget.Id}");
        }

        var game = new Game(_gameStateStorage.Get());
        _priceModel.PayPrice(game.Inventory, PriceOf(skillId));
        _contentModel.ApplyContent(game, new SkillContent(skillId, level: 1));
        _gameStateStorage.Save(game.State);
    }

    public IReadOnlyList<SkillSlot> GetChildSkills(SkillId skillId) => _gadgetSkillTreeModel.GetChildSkills(OwnerOf(skillId), skillId);

    public IReadOnlyList<Skill> GetUnlockedSkills(GadgetId gadgetId) =>
        _gadgetProvider.Find(gadgetId) is { } gadget ? _gadgetSkillTreeModel.GetUnlockedSkills(gadget) : [];

    public IReadOnlyList<SkillSlot> GetRootSkills(GadgetId gadgetId) =>
        _gadgetProvider.Find(gadgetId) is { } gadget ? _gadgetSkillTreeModel.GetRootSkills(gadget) : [];

    private IPrice PriceOf(SkillId skillId) => OwnerOf(skillId).FindOrCreateNotObtainedSkill(skillId).LevelUpPrice;

    private Gadget OwnerOf(SkillId skillId) => _gadgetProvider.Find(skillId)
        ?? throw new InvalidOperationException($"Can't get gadget for skill {skillId}");
}
