using Skyline.Configuration.Assets;
using Skyline.Engine.Core.Reactive;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Districts;
using Skyline.Metagame.Features.Heroes;
using Skyline.Metagame.Features.Skins;
using Skyline.Services.Badges;
using Skyline.Ui.Framework.Windows;
using Skyline.Utilities;
using Skyline.Utilities.Signals;

namespace Skyline.Ui.Heroes;

/// <summary>Fills the list of heroes: the player's own, then those that can be worked towards.</summary>
public sealed class CharacterSelectViewMediator(
    IWindowModelsFactory windowModelsFactory,
    IViewCharacterSelectionProvider selection,
    ICharacterProvider characterProvider,
    IVisualNotificationsService notifications,
    IAssetDatabase assetDatabase,
    ICharacterUnlockProvider unlockProvider,
    IDistrictProgressionProvider progressionProvider,
    ISignalObservable signals) : IViewMediator, INeedInitialize, IDisposable
{
    private readonly DisposableGroup _badges = new();
    private CharacterSelectViewModel _viewModel = null!;

    public void Initialize()
    {
        _viewModel = windowModelsFactory.Build<SkillsScreenViewModel>(asSingle: true).CharacterSelectViewModel;
        _viewModel.TryShow.AddListener(_ => Enable());
        _viewModel.Hide.AddListener(_ => Disable());
    }

    public void Enable()
    {
        _viewModel.Show.Execute(null);
        signals.Subscribe<CharacterObtainedSignal>(OnCharacterObtained);
        signals.Subscribe<CharacterSkinSelectedSignal>(RefreshButtons);
        RefreshButtons();
    }

    public void Disable()
    {
        signals.Unsubscribe<CharacterObtainedSignal>(OnCharacterObtained);
        signals.Unsubscribe<CharacterSkinSelectedSignal>(RefreshButtons);
    }

    public void Dispose() => _badges.Dispose();

    private void RefreshButtons()
    {
        foreach (var hero in characterProvider.GetObtained())
        {
            RefreshButton(hero, CharacterSelectButtonType.Obtain);
        }

        var sequence = unlockProvider.GetCharactersForUnlock();
        var hasProgressed = progressionProvider.GetAllProgressions().Any(static progression => progression.LevelInfo.Level > 0);
        foreach (var hero in characterProvider.GetAll().Where(static hero => !hero.IsObtained))
        {
            if (sequence.Contains(hero.Id))
            {
                RefreshButton(hero, CharacterSelectButtonType.AvailableForDiscoveryForPercents);
            }
            else if (hasProgressed)
            {
                RefreshButton(hero, CharacterSelectButtonType.AvailableForDiscoveryInProgression);
            }
            else if (FindButton(hero) is { } returned)
            {
                // A hero whose loan has ended would otherwise still show as the player's own.
                _viewModel.Characters.Remove(returned);
            }
        }
    }

    private void RefreshButton(Character hero, CharacterSelectButtonType type)
    {
        var button = FindButton(hero) ?? AddButton(hero);
        button.Icon.Value = assetDatabase.GetSprite(hero.CurrentSkin!.CharactersListIconId);
        button.ButtonType.Value = type;
        button.IsSelected.Value = hero.Id == selection.SelectedCharacterId;
    }

    private CharacterSelectButtonViewModel? FindButton(Character hero) =>
        _viewModel.Characters.FirstOrDefault(button => button.CharacterId.Value == hero.Id);

    private CharacterSelectButtonViewModel AddButton(Character hero)
    {
        var button = new CharacterSelectButtonViewModel();
        button.CharacterId.Value = hero.Id;
        button.IsObtained.Value = hero.IsObtained;
        button.Select.AddListener(id => selection.SelectCharacter(new CharacterId(id)));
        var counters = HeroBadges.GetKeys(hero.Id).Select(badge => notifications.GetAmount(badge.Key)).ToArray();
        foreach (var counter in counters)
        {
            counter.Subscribe(_ => button.HasUpgrades.Value = counters.Any(static other => other.Value > 0)).AddTo(_badges);
        }

        _viewModel.Characters.Add(button);
        return button;
    }

    private void OnCharacterObtained(CharacterObtainedSignal signal)
    {
        RefreshButtons();
        selection.ForceSelectCharacter(signal.CharacterId);
    }
}
