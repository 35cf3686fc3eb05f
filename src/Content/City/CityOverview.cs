/*
 * Waits for the login signal, then fills the progress bar, hides the loading popup and starts
 * moving the output camera. Until Show has set the flag, Tick leaves the camera alone. Initialize
 * and Dispose must stay a pair, or the signal bus would keep calling a disposed object.
 */
using System.Numerics;
using Skyline.App.Startup;
using Skyline.Engine.Cameras;
using Skyline.Engine.Composition;
using Skyline.Engine.Numerics;
using Skyline.Engine.Running;
using Skyline.Engine.Signals;
using Skyline.Missions.Flow;
using Skyline.Ui.Framework.Common.Popups;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Content.City;

/// <summary>Ends the loading once the player is in, and lets a camera circle slowly over the city.</summary>
public sealed class CityOverview(Runtime runtime, SignalBus signalBus, IWindowProvider windowProvider) : IInitialize, ITick, IDisposable
{
    private const float Height = 260f;
    private const float Radius = 300f;
    private const float DegreesPerSecond = 2f;

    private bool _isShown;
    private float _heading = 35f;

    public void Initialize() => signalBus.Subscribe<LoginCompleteSignal>(Show);

    public void Dispose() => signalBus.Unsubscribe<LoginCompleteSignal>(Show);

    public void Tick()
    {
        if (!_isShown)
        {
            return;
        }

        // Scaled by the frame time, so a full circle takes 180 seconds at any frame rate.
        _heading += DegreesPerSecond * runtime.Clock.FrameTime;
        var camera = runtime.Cameras.Output;
        var rotation = Maths.Euler(0f, _heading, 0f);
        // Position and rotation share the heading, which keeps the camera turned towards the
        // vertical axis through the origin.
        camera.Position = Vector3.Transform(new Vector3(0f, 0f, -Radius), rotation) with { Y = Height };
        camera.Rotation = Maths.Euler(36f, _heading, 0f);
    }

    private void Show()
    {
        _isShown = true;
        runtime.Cameras.Output.Far = 2500f;
        windowProvider.ShowProgress(1f);
        windowProvider.GetPopup<LoadingPopupViewModel>(asSingle: true).Hide.Execute(null);
    }
}
