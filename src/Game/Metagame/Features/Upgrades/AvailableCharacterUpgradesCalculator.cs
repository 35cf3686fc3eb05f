using Skyline.Engine.Core.Reactive;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Economy;
using Skyline.Metagame.Features.Gadgets;
using Skyline.Metagame.Features.Heroes;
using Skyline.Metagame.Features.Skills;
using Skyline.Metagame.Features.Skins;
using Skyline.Services.Badges;
using Skyline.Utilities;
using Skyline.Utilities.Signals;

namespace Skyline.Metagame.Features.Upgrades;

/// <summary>Counts for the badges what the player could obtain now, of each hero and of all.</summary>
public sealed class AvailableCharacterUpgradesCalculator(
    IInventoryService inventoryService,
    ICharacterProvider characterProvider,
    ICharacterSkillService characterSkillService,
    IVisualNotificationsService visualNotificationsService,
    ISignalObservable signalObservable,
    IGadgetService gadgetService,
    IGadgetSkillService gadgetSkillService,
    ICharacterSkinService characterSkinService) : INeedInitialize, IDisposable
{
    private const string SkillsSuffix = "_skills";
    private const string GadgetsSuffix = "_gadgets";
    private const string SkinsSuffix = "_skins";

    private readonly DisposableGroup _subscriptions = new();

    public void Initialize()
    {
        inventoryService.GetCash().Subscribe(_ => Recount()).AddTo(_subscriptions);
        signalObservable.Subscribe<CharacterObtainedSignal>(Recount);
        signalObservable.Subscribe<CharacterSkillObtainedSignal>(Recount);
        signalObservable.Subscribe<GadgetObtainedSignal>(Recount);
        signalObservable.Subscribe<GadgetSkillObtainedSignal>(Recount);
        signalObservable.Subscribe<CharacterSkinUnlockedSignal>(Recount);
        signalObservable.Subscribe<CharacterSkinObtainedSignal>(Recount);
    }

    public void Dispose()
    {
        _subscriptions.Dispose();
        signalObservable.Unsubscribe<CharacterObtainedSignal>(Recount);
        signalObservable.Unsubscribe<CharacterSkillObtainedSignal>(Recount);
        signalObservable.Unsubscribe<GadgetObtainedSignal>(Recount);
        signalObservable.Unsubscribe<GadgetSkillObtainedSignal>(Recount);
        signalObservable.Unsubscribe<CharacterSkinUnlockedSignal>(Recount);
        signalObservable.Unsubscribe<CharacterSkinObtainedSignal>(Recount);
    }

    private void Recount()
    {
        var (allSkills, allGadgetSkills, allSkins) = (0, 0, 0);
        foreach (var hero in characterProvider.GetOwned())
        {
            allSkills += Show(hero.Id, SkillsSuffix, CountSkills(hero.Id));
            allGadgetSkills += Show(hero.Id, GadgetsSuffix, CountGadgetSkills(hero.Id));
            allSkins += Show(hero.Id, SkinsSuffix, hero.GetNotObtainedSkins().Count(skin => characterSkinService.CanObtainSkin(skin.Id)));
        }

        visualNotificationsService.SetAmount(VisualNotificationsList.AvailableCharacterSkillsUpgrades, allSkills);
        visualNotificationsService.SetAmount(VisualNotificationsList.AvailableGadgetsUpgrades, allGadgetSkills);
        visualNotificationsService.SetAmount(VisualNotificationsList.AvailableCharacterSkins, allSkins);
    }

    private int CountSkills(CharacterId heroId) =>
        characterSkillService.GetUnlockedSkills(heroId).Count(skill => characterSkillService.CanObtain(skill.Id));

    private int CountGadgetSkills(CharacterId heroId) => gadgetService.GetGadgets(heroId)
        .SelectMany(gadget => gadgetSkillService.GetUnlockedSkills(gadget.Id))
        .Count(skill => gadgetSkillService.CanObtain(skill.Id));

    private int Show(CharacterId heroId, string suffix, int count)
    {
        visualNotificationsService.SetAmount(heroId + suffix, count);
        return count;
    }
}
