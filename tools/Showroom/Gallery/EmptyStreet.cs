using Skyline.Ai;
using Skyline.Content.Ui.Hud.Space;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Units;
using Skyline.Units.Player;

namespace Skyline.Showroom.Gallery;

/// <summary>For windows that ask where the fighters are: there are none.</summary>
internal sealed class EmptyStreet : IInstaller
{
    public void InstallBindings(Bindings bindings)
    {
        bindings.Bind<IPlayerProvider, Nobody>();
        bindings.Bind<IActiveEnemyProvider, ActiveEnemyProvider>();
        bindings.Bind<IBotTargetsStorage, BotTargetsStorage>();
        bindings.Bind<HudSpace>().AsInterfacesAndSelf();
    }

    private sealed class Nobody : IPlayerProvider
    {
        public event Action<IUnit>? OnSpawnPlayer
        {
            add { }
            remove { }
        }

        public IUnit? Player => null;

        public IReadOnlyReactiveProperty<int> Health { get; } = new ReactiveProperty<int>(0);

        public bool IsPlayerExist => false;

        public void Subscribe<TSignal>(Action callback) { }

        public void Subscribe<TSignal>(Action<TSignal> callback) { }

        public void Unsubscribe<TSignal>(Action callback) { }

        public void Unsubscribe<TSignal>(Action<TSignal> callback) { }
    }
}
