/*
 * Turns each kind of content into a change of the game's state, plus the signals or the metric
 * that go with it. ApplyContent picks the branch by the content's type; HasUniqueContent answers
 * beforehand whether the same content would add anything. Heroes and resources are changed through
 * the game passed in, while the heroes that receive skills, gadgets and skins are looked up
 * through the providers. CharacterProvider reads the game state storage, so the game passed in
 * must wrap the state that the storage hands out. Nothing is saved here.
 */
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Entities;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Economy;
using Skyline.Metagame.Features.Gadgets;
using Skyline.Metagame.Features.Heroes;
using Skyline.Metagame.Features.Metrics;
using Skyline.Metagame.Features.Skills;
using Skyline.Metagame.Features.Skins;
using Skyline.Utilities;
using Skyline.Utilities.Signals;

namespace Skyline.Metagame.Features.Grants;

/// <inheritdoc cref="IContentModel"/>
public sealed class ContentModel(
    IResourceModel resourceModel,
    ICharacterPrioritizedSkillsModel characterPrioritizedSkillsModel,
    ICharacterSetFactory characterSetFactory,
    ICharacterProvider characterProvider,
    IGadgetProvider gadgetProvider,
    IGameFeaturesConfiguration gameFeaturesConfiguration,
    ISignalObserver signalObserver,
    IGameMetricWriter gameMetricWriter) : IContentModel
{
    private readonly IResourceModel _resourceModel = AssertUtils.Required(resourceModel);
    private readonly ICharacterPrioritizedSkillsModel _prioritizedSkillsModel = AssertUtils.Required(characterPrioritizedSkillsModel);
    private readonly ICharacterSetFactory _characterSetFactory = AssertUtils.Required(characterSetFactory);
    private readonly ICharacterProvider _characterProvider = AssertUtils.Required(characterProvider);
    private readonly IGadgetProvider _gadgetProvider = AssertUtils.Required(gadgetProvider);
    private readonly IGameFeaturesConfiguration _gameFeaturesConfiguration = AssertUtils.Required(gameFeaturesConfiguration);
    private readonly ISignalObserver _signalObserver = AssertUtils.Required(signalObserver);
    private readonly IGameMetricWriter _gameMetricWriter = AssertUtils.Required(gameMetricWriter);

    public bool HasUniqueContent(Game game, IUniqueContent uniqueContent)
    {
        AssertUtils.NotNull(game, nameof(game));
        AssertUtils.NotNull(uniqueContent, nameof(uniqueContent));

        // Permanent contents count as present only with an owned hero (skills also with a gadget),
        // so without such an owner the answer is false. The temporary kinds accept a hero or skill
        // that is there in any form, on loan or for good. A random skill counts as present once
        // there is no skill left to propose.
        return uniqueContent switch
        {
            SkillContent skill => OwnerOf(skill.SkillId)?.OwnsSkill(skill.SkillId) ?? false,
            TemporarySkillContent skill => _characterProvider.Find(skill.SkillId)?.HasSkill(skill.SkillId) ?? false,
            CharacterRandomSkillContent => ProposeSkill(game) is null,
            CharacterContent hero => HeroesOf(game).FindCharacter(hero.CharacterId) is { IsOwned: true },
            TemporaryCharacterContent hero => HeroesOf(game).HasCharacter(hero.CharacterId),
            GadgetContent gadget => OwnerOf(gadget.GadgetId)?.GadgetSet.HasGadget(gadget.GadgetId) ?? false,
            CharacterSkinContent skin => HasSkin(skin.CharacterSkinId),
            CharacterSkinProgressionRewardContent skin => HasSkin(skin.CharacterSkinId),
            _ => throw NotSupported(uniqueContent),
        };
    }

    public IEnumerable<IContent> ApplyContent(Game game, IEnumerable<IContent> contents)
    {
        AssertUtils.NotNull(game, nameof(game));
        AssertUtils.NotNull(contents, nameof(contents));
        // ToArray makes the grants happen now and once. A lazy Select would grant nothing until it
        // was enumerated, and would grant it all again on a second pass. If one content throws,
        // those before it have already been applied to the state.
        return contents.Select(content => ApplyContent(game, content)).ToArray();
    }

    public IContent ApplyContent(Game game, IContent content)
    {
        AssertUtils.NotNull(game, nameof(game));
        AssertUtils.NotNull(content, nameof(content));

        switch (content)
        {
            case ResourceContent { Resource: var resource }:
                _resourceModel.AddResource(game.Inventory, resource);
                break;
            case SkillContent skill:
                GrantSkill(skill.SkillId, skill.Level);
                break;
            case TemporarySkillContent skill:
                LendSkill(game, skill.SkillId, skill.Level);
                break;
            case CharacterContent { CharacterId: var characterId, Level: var level }:
                // AddCharacter may return a hero who was there before, and it keeps the higher
                // level. The signal therefore takes its level from the hero and not from the
                // content: a hero at level 5 who is given again at level 1 is announced with 5.
                var hero = HeroesOf(game).AddCharacter(characterId, level);
                _signalObserver.Fire(new CharacterObtainedSignal(hero.Id, hero.Level));
                break;
            case TemporaryCharacterContent lent:
                HeroesOf(game).AddTemporaryCharacter(lent.CharacterId, lent.Level);
                // Runs even if the player already had the hero and AddTemporaryCharacter changed
                // nothing, unlike in LendSkill, where the level is noted only for a skill that was
                // really lent.
                NoteLoan(game);
                break;
            case GadgetContent gadget:
                GrantGadget(gadget);
                break;
            case CharacterSkinContent { CharacterSkinId: var skinId }:
                GrantSkin(skinId);
                break;
            case CharacterSkinProgressionRewardContent { CharacterSkinId: var skinId }:
                // Only reports that the reward was collected; this branch adds no skin to the
                // hero.
                _gameMetricWriter.WriteMetric(new CharacterSkinProgressionRewardCollectedMetric(skinId));
                break;
            case CharacterRandomSkillContent:
                // Returns the skill that was picked in place of the content passed in, so that the
                // caller can show what the player got.
                return GrantRandomSkill(game);
            default:
                throw NotSupported(content);
        }

        return content;
    }

    private static NotImplementedException NotSupported(IContent content) =>
        new($"The content type {content.GetType().Name} is not supported");

    private CharacterSet HeroesOf(Game game) => _characterSetFactory.Create(game.State.CharacterSet);

    /// <summary>What is given for good to a hero on loan would go with it.</summary>
    private static Character? OwnHero(Character? hero) => hero is { IsOwned: true } ? hero : null;

    /// <summary>
    /// Heroes come first, then gadgets. The hero lookup yields null both for a skill that isn't a
    /// hero's and, through OwnHero, for one whose hero is only on loan. The cast gives both sides
    /// of the operator a common type.
    /// </summary>
    private SkillOwner? OwnerOf(SkillId skillId) => (SkillOwner?)OwnHero(_characterProvider.Find(skillId)) ?? _gadgetProvider.Find(skillId);

    private Character? OwnerOf(GadgetId gadgetId) => OwnHero(_characterProvider.Find(gadgetId));

    private Character? OwnerOf(CharacterSkinId skinId) => OwnHero(_characterProvider.Find(skinId));

    private bool HasSkin(CharacterSkinId skinId) => OwnerOf(skinId)?.SkinSet.HasSkin(skinId) ?? false;

    /// <summary>
    /// There is one such level for the whole set, so a later loan overwrites the level noted for an
    /// earlier one.
    /// </summary>
    private static void NoteLoan(Game game) => game.State.CharacterSet.LoanLevel = game.State.CampaignProgress.CurrentLevel;

    private void LendSkill(Game game, SkillId skillId, int level)
    {
        // The hero may be on loan too, as OwnHero isn't asked here. If the hero is missing or has
        // the skill already, nothing changes and no signal is sent.
        if (_characterProvider.Find(skillId) is { } hero && !hero.HasSkill(skillId))
        {
            hero.AddTemporarySkill(skillId, level);
            NoteLoan(game);
            _signalObserver.Fire(new CharacterSkillLentSignal(skillId, level));
        }
    }

    private void GrantSkill(SkillId skillId, int level)
    {
        // Without an owner both variables are null and neither case below matches, so the call
        // ends with no change and no signal. With an owner the skill is set, which is what the
        // null-forgiving operators rely on.
        var owner = OwnerOf(skillId);
        var skill = owner?.AddSkill(skillId, level);
        switch (owner)
        {
            case Character:
                _signalObserver.Fire(new CharacterSkillObtainedSignal(skillId, skill!.Level.Value));
                break;
            case Gadget:
                _signalObserver.Fire(new GadgetSkillObtainedSignal(skillId, skill!.Level.Value));
                break;
        }
    }

    private void GrantGadget(GadgetContent content)
    {
        // Gadgets go only to a hero the player owns; for one who is missing or on loan the method
        // stops before any signal.
        if (OwnerOf(content.GadgetId)?.GadgetSet is not { } gadgetSet)
        {
            return;
        }

        var gadget = gadgetSet.AddGadget(content.GadgetId);
        _signalObserver.Fire(new GadgetObtainedSignal(gadget.Id));
        if (!content.EquipImmediately)
        {
            return;
        }

        // The equipped gadget of the same family has to leave before the new one is equipped.
        // Listeners hear it in that order too: obtained, unequipped if there was one, equipped.
        if (gadgetSet.TryUnequipGadget(gadget.FamilyId, out var unequippedGadgetId))
        {
            _signalObserver.Fire(new GadgetUnequippedSignal(unequippedGadgetId));
        }

        gadgetSet.EquipGadget(gadget.Id);
        _signalObserver.Fire(new GadgetEquippedSignal(gadget.Id));
    }

    private void GrantSkin(CharacterSkinId skinId)
    {
        // Like gadgets, skins are given only to owned heroes.
        if (OwnerOf(skinId) is { } hero)
        {
            hero.SkinSet.AddSkin(skinId);
            _signalObserver.Fire(new CharacterSkinObtainedSignal(skinId));
        }
    }

    private SkillContent GrantRandomSkill(Game game)
    {
        // Throws when nothing is left to propose, which is the very case in which HasUniqueContent
        // returns true for random skill content. Callers can ask that first.
        var skill = ProposeSkill(game)
            ?? throw new InvalidOperationException("Can't add random skill to character. No skills available.");
        GrantSkill(skill.Id, level: 1);
        return new SkillContent(skill.Id, skill.Level.Value);
    }

    private Skill? ProposeSkill(Game game)
    {
        var order = _gameFeaturesConfiguration.RewardSkillsPriorityOrder;
        // Asks for a single skill in the configured order of priority; an empty result becomes
        // null, on which both callers base their answer.
        return _prioritizedSkillsModel.GetAvailablePrioritizedSkills(HeroesOf(game), order, skillCount: 1).FirstOrDefault();
    }
}
