using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Tests.Ui.Framework;

public class WindowTests
{
    public sealed class MapModel : ScreenViewModelBase;

    public sealed class MapView : ScreenViewBase<MapModel>;

    public sealed class ShopModel : PopupViewModelBase
    {
        [DataBinding("Title")]
        public IReactiveProperty<string> Title { get; } = new ReactiveProperty<string>("Shop");
    }

    public sealed class ShopView : PopupViewBase<ShopModel>
    {
        public List<string> Log { get; } = [];

        public string Title
        {
            set => Log.Add(value);
        }

        protected override void OnBind() => Disposables.Add(new Note(Log));

        protected override void OnDisposed()
        {
            ViewModel.Title.Value = "late";
            Log.Add("disposed");
        }

        private sealed class Note(List<string> log) : IDisposable
        {
            public void Dispose() => log.Add("released");
        }
    }

    public sealed class OfferModel : PopupViewModelBase;

    public sealed class OfferView : PopupViewBase<OfferModel>;

    private static readonly ITemplate[] Screens = [WindowStage.Template<MapView>()];
    private static readonly ITemplate[] Popups = [WindowStage.Template<OfferView>("Offer"), WindowStage.Template<ShopView>("Shop")];

    [Fact]
    public void A_window_opens_and_closes_by_its_commands_and_calls_back_only_when_it_does()
    {
        using var stage = new WindowStage(Screens, Popups);
        var model = stage.Container.Resolve<IPopupProvider>().Get<ShopModel>();
        var view = stage.Runtime.Scenes.FindAll<ShopView>(includeInactive: true).Single();
        var log = "";
        model.Hide.Execute(() => log += "hidden ");
        model.Show.Execute(() => log += $"shown {view.Object.IsActiveInScene} ");
        model.Show.Execute(() => log += "again ");
        view.ViewCanvasGroup = view.Object.Add<ElementGroup>();
        model.MakeInvisible.Execute();
        Assert.Equal((0f, false, true), (view.ViewCanvasGroup.Opacity, view.ViewCanvasGroup.BlocksInput, view.Object.IsActive));
        model.MakeVisible.Execute();
        Assert.Equal(1f, view.ViewCanvasGroup.Opacity);
        model.Hide.Execute(() => log += "hidden");
        Assert.Equal("shown True hidden", log);

        view.Object.Destroy();
        stage.Play(0.1f);
        Assert.Equal(["Shop", "released", "disposed"], view.Log);
    }

    [Fact]
    public void Windows_are_made_once_and_popups_lie_in_the_order_of_their_list()
    {
        using var stage = new WindowStage(Screens, Popups);
        var screens = stage.Container.Resolve<IScreenProvider>();
        var popups = stage.Container.Resolve<IPopupProvider>();
        var map = screens.GetModel<MapModel>();
        Assert.Equal(0, Views<MapView>());
        Assert.Same(map, screens.Get<MapModel>());
        Assert.Same(map, screens.Show<MapModel>());
        Assert.Equal(1, Views<MapView>());

        Assert.NotSame(popups.Get<ShopModel>(asSingle: false), popups.Get<ShopModel>(asSingle: false));
        var shop = popups.Get<ShopModel>();
        Assert.Same(shop, popups.Get<ShopModel>());
        Assert.Equal(3, Views<ShopView>());
        Assert.Same(shop, popups.Get<ShopModel>(asSingle: false));
        Assert.Equal(4, Views<ShopView>());
        popups.Get<OfferModel>();
        Assert.Equal(0, stage.Runtime.Scenes.FindAll<OfferView>(includeInactive: true).Single().Object.SiblingIndex);

        int Views<T>() where T : class => stage.Runtime.Scenes.FindAll<T>(includeInactive: true).Count;
    }

    [Fact]
    public void A_window_without_a_template_is_named()
    {
        using var stage = new WindowStage();
        var error = Assert.Throws<NotImplementedException>(() => stage.Container.Resolve<IWindowProvider>().GetScreen<MapModel>());
        Assert.Equal("Prefab for MapModel model not found", error.Message);
    }
}
