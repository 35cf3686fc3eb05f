using Skyline.App.Startup;
using Skyline.Content.City.Planning;
using Skyline.Engine.Composition;
using Skyline.Engine.Numerics;
using Skyline.Engine.Running;
using Skyline.Engine.Signals;
using Skyline.Missions.Flow;
using Skyline.Movement.Anchors;
using Skyline.Presentation.Cameras;
using Skyline.Ui.Framework.Common.Popups;
using Skyline.Ui.Framework.Windows;
using Skyline.Units.Player;

namespace Skyline.Content.City;

/// <summary>Puts the player's hero into the city once the loading is over, and hands him over.</summary>
public sealed class FreeRoaming(
    Runtime runtime,
    SignalBus signalBus,
    IWindowProvider windowProvider,
    IPlayerFactory playerFactory,
    IPlayerProvider playerProvider,
    IHeroesSquadService heroesSquadService,
    IWebHandlesScanner webHandlesScanner,
    ICameraManager cameraManager,
    UnitTransformFollower follower,
    Lazy<CityPlan> plan) : IInitialize, IDisposable
{
    public void Initialize() => signalBus.Subscribe<LoginCompleteSignal>(Begin);

    public void Dispose() => signalBus.Unsubscribe<LoginCompleteSignal>(Begin);

    private void Begin()
    {
        var place = plan.Value.SpawnPlaces[0];
        playerFactory.SpawnPlayer(heroesSquadService.SelectedMember);
        var player = playerProvider.Player!;
        player.Body.Transform!.SetPlace(place.Position, Maths.Euler(0f, place.Heading, 0f));
        player.Input.EnableInput(true);
        webHandlesScanner.Enable();
        follower.Reset();
        cameraManager.SetTarget(follower.FollowTransform);
        cameraManager.SetCamera(CameraType.Game);
        cameraManager.CompleteCurrentBlend();
        runtime.Input.CapturesPointer = true;
        windowProvider.ShowProgress(1f);
        windowProvider.GetPopup<LoadingPopupViewModel>(asSingle: true).Hide.Execute(null);
    }
}
