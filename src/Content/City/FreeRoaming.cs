using System.Collections;
using Skyline.App.Startup;
using Skyline.Engine.Composition;
using Skyline.Engine.Input;
using Skyline.Engine.Running;
using Skyline.Engine.Signals;
using Skyline.Missions.Flow;
using Skyline.Missions.Phases;
using Skyline.Movement.Anchors;
using Skyline.Ui.Framework.Common.Popups;
using Skyline.Ui.Framework.Windows;
using Skyline.Units.Events;
using Skyline.Units.Player;
using Skyline.Utilities.Sequences;

namespace Skyline.Content.City;

/// <summary>Lets the player roam the city as the chosen hero, without any mission.</summary>
public sealed class FreeRoaming(
    Runtime runtime,
    SignalBus signalBus,
    IWindowProvider windowProvider,
    IPlayerFactory playerFactory,
    IPlayerProvider playerProvider,
    IHeroesSquadService heroesSquadService,
    IWebHandlesScanner webHandlesScanner) : IInitialize, ITick, IDisposable
{
    private const float SecondsDead = 3.5f;

    private static readonly SpawnPointId Start = new("MeridianPlaza");
    private static readonly Key[] HeroKeys = [Key.One, Key.Two, Key.Three];

    public void Initialize()
    {
        signalBus.Subscribe<SceneLoadedSignal>(SpawnHero);
        signalBus.Subscribe<LoginCompleteSignal>(Begin);
        playerProvider.Subscribe<UnitDeathSignal>(BringBack);
    }

    public void Dispose()
    {
        signalBus.Unsubscribe<SceneLoadedSignal>(SpawnHero);
        signalBus.Unsubscribe<LoginCompleteSignal>(Begin);
        playerProvider.Unsubscribe<UnitDeathSignal>(BringBack);
    }

    public void Tick()
    {
        for (var i = 0; playerProvider.IsPlayerExist && i < HeroKeys.Length && i < heroesSquadService.Members.Count; i++)
        {
            if (runtime.Input.WentDown(HeroKeys[i]))
            {
                heroesSquadService.TrySelectMember(heroesSquadService.Members[i].CharacterId);
            }
        }
    }

    private void SpawnHero()
    {
        if (runtime.Scenes.FindAll<PlayerSpawnPoint>() is not [var places, ..])
        {
            return;
        }

        playerFactory.SpawnPlayer(heroesSquadService.SelectedMember);
        var place = places.Get(Start);
        playerProvider.Player!.Body.Transform!.SetPlace(place.Position, place.Rotation);
    }

    private void BringBack() => runtime.Sequences.Start(CoroutineExtention.WaitAndStart(SecondsDead, () =>
    {
        heroesSquadService.RestoreSquadHealth();
        playerProvider.Player!.DeathHandler.Revive();
    }));

    private void Begin() => runtime.Sequences.Start(HandOver());

    private IEnumerator HandOver()
    {
        windowProvider.ShowProgress(1f);
        yield return null;
        windowProvider.GetPopup<LoadingPopupViewModel>(asSingle: true).Hide.Execute(null);
        webHandlesScanner.Enable();
        playerProvider.Player!.Input.EnableInput(true);
        runtime.Input.CapturesPointer = true;
        signalBus.Fire(new PrepareCameraSignal());
    }
}
