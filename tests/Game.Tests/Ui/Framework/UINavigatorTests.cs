using Skyline.Ui.Framework.Windows;

namespace Skyline.Tests.Ui.Framework;

public class UINavigatorTests
{
    private sealed class A : ScreenViewModelBase;

    private sealed class B : ScreenViewModelBase;

    private sealed class Anchor : PopupViewModelBase;

    private sealed class Counter : PopupViewModelBase;

    private sealed class Windows : IWindowProvider
    {
        private readonly Dictionary<Type, object> _models = [];

        public List<string> Log { get; } = [];

        public T GetScreen<T>() where T : class, IScreenViewModelBase => Get<T>();

        public T GetPopup<T>(bool asSingle) where T : class, IPopupViewModelBase => Get<T>();

        private T Get<T>() where T : class, IWindowViewModelBase
        {
            if (!_models.TryGetValue(typeof(T), out var model))
            {
                var created = Activator.CreateInstance<T>();
                created.TryShow.AddListener(_ => Log.Add($"show {typeof(T).Name}"));
                created.Hide.AddListener(_ => Log.Add($"hide {typeof(T).Name}"));
                _models[typeof(T)] = model = created;
            }

            return (T)model;
        }
    }

    private static (IUINavigator Navigator, List<string> Log) Make()
    {
        var windows = new Windows();
        var navigator = new UINavigator(
            new NavigatorConfig(
                [typeof(Anchor)],
                [
                    new(new WindowTransition(typeof(A), typeof(B)), new PopupTransitionAction<Counter>(WindowActionType.Show)),
                    new(new WindowTransition(typeof(A), typeof(B)), new PopupTransitionAction<Counter>(WindowActionType.Hide)),
                    new(new WindowTransition(typeof(B), typeof(A)), new PopupTransitionAction<Counter>(WindowActionType.Hide)),
                ]),
            windows);
        navigator.OnShowScreen += model => windows.Log.Add($"shown {model.GetType().Name}");
        navigator.OnHideScreen += model => windows.Log.Add($"left {model.GetType().Name}");
        return (navigator, windows.Log);
    }

    [Fact]
    public void The_way_back_closes_the_window_and_runs_the_first_row_that_fits()
    {
        var (navigator, log) = Make();
        navigator.Back();
        navigator.Show<A>();
        navigator.Back();
        navigator.Show<B>();
        Assert.Equal(["show A", "shown A", "hide A", "show Counter", "show B", "shown B"], log);

        log.Clear();
        navigator.Back();
        Assert.Equal(["hide B", "left B", "hide Counter", "show A", "shown A"], log);
        navigator.Back();
        Assert.Equal(5, log.Count);
    }

    [Fact]
    public void An_anchor_forgets_the_way_to_it()
    {
        var (navigator, log) = Make();
        navigator.Show<A>();
        navigator.Show<A>();
        navigator.Show<Anchor>(asSingle: true);
        Assert.Equal(["show A", "shown A", "show A", "shown A", "hide A", "show Anchor", "shown Anchor"], log);
        navigator.Back();
        navigator.Show<B>();
        navigator.Back();
        Assert.Equal(["hide B", "left B", "show Anchor", "shown Anchor"], log[^4..]);
    }

    [Theory]
    [InlineData("", "None", "None")]
    [InlineData("+A +B", "B", "A")]
    [InlineData("+A +B -B", "A", "B")]
    [InlineData("+A -A", "A", "A")]
    [InlineData("+A +B -A", "B", "A")]
    [InlineData("+A +B +C -B -C", "B", "C")]
    [InlineData("+A +B +A -A", "A", "A")]
    public void The_open_window_s_name_is_known(string changes, string current, string previous)
    {
        var tracking = new ViewNavigationTrackingService();
        foreach (var change in changes.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            if (change[0] == '+')
            {
                tracking.ShowView(change[1..]);
            }
            else
            {
                tracking.HideView(change[1..]);
            }
        }

        Assert.Equal((current, previous), (tracking.CurrentViewName, tracking.PreviousViewName));
        Assert.ThrowsAny<ArgumentException>(() => tracking.ShowView(""));
    }
}
