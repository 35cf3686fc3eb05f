using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Presentation.Input;
using Skyline.Units;
using Skyline.Units.Player;

namespace Skyline.Movement.Anchors;

/// <inheritdoc cref="IWebHandlesScanner"/>
public sealed class WebHandlesScanner(IWebPositionProvider webPositionProvider, IInputManager inputManager, IPlayerProvider playerProvider)
    : IWebHandlesScanner, ITick
{
    private IDisposable? _inputListener;

    public void Enable()
    {
        Disable();
        Configure();
        _inputListener = inputManager.Input.SubscribeEachFrame(webPositionProvider.OnStickInputChange);
        playerProvider.OnSpawnPlayer += Configure;
    }

    public void Disable()
    {
        _inputListener?.Dispose();
        _inputListener = null;
        playerProvider.OnSpawnPlayer -= Configure;
    }

    public void Tick()
    {
        if (_inputListener is not null && playerProvider.IsPlayerExist)
        {
            webPositionProvider.SearchPointForZipping(playerProvider.Player!.Body);
        }
    }

    private void Configure(IUnit _) => Configure();

    private void Configure()
    {
        if (playerProvider.IsPlayerExist)
        {
            webPositionProvider.SetConfigurationForUnit(playerProvider.Player!);
        }
    }
}
