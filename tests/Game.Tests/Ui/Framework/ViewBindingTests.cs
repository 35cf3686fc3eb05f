using System.Reflection;
using Skyline.Engine.Core.Reactive;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Tests.Ui.Framework;

public class ViewBindingTests
{
    private class BaseModel : ComponentViewModelBase
    {
        [DataBinding("Last")]
        public IReactiveProperty<string> Inherited { get; } = new ReactiveProperty<string>("inherited");

        [DataBinding("Hidden")]
        public virtual IReactiveProperty<int> Overridden { get; } = new ReactiveProperty<int>(9);
    }

    private sealed class Model : BaseModel
    {
        private int _plain = 5;

        [DataBinding("Second")]
        public IReactiveProperty<int> Number { get; } = new ReactiveProperty<int>(1);

        [DataBinding("Product")]
        public IReactiveCollection<string> Products { get; } = new ReactiveCollection<string> { "old" };

        [CommandBinding("OnHit")]
        public INotifyCommand<int, string> Hit { get; } = new NotifyCommand<int, string>();

        [DataBinding("Plain")]
        public int Plain
        {
            get => _plain;
            set
            {
                _plain = value;
                OnPropertyChanged();
            }
        }

        [DataBinding("second")]
        public IReactiveProperty<int> OtherLetters { get; } = new ReactiveProperty<int>(9);

        [DataBinding("Missing")]
        public IReactiveProperty<int>? Empty { get; }

        public override IReactiveProperty<int> Overridden { get; } = new ReactiveProperty<int>(9);

        [DataBinding("Hidden")]
        internal IReactiveProperty<int> Internal { get; } = new ReactiveProperty<int>(9);
    }

    private sealed class View : IView<Model>
    {
        public List<string> Log { get; } = [];

        public Model ViewModel => null!;

        public int Second
        {
            set => Log.Add($"Second {value}");
        }

        public object Last
        {
            set => Log.Add($"Last {value}");
        }

        public int Plain
        {
            set => Log.Add($"Plain {value}");
        }

        public int Hidden
        {
            set => Log.Add($"Hidden {value}");
        }

        public void Bind(Model viewModel)
        {
        }

        public void AddProduct(string product) => Log.Add($"+{product}");

        public void RemoveProduct(string product) => Log.Add($"-{product}");

        public void OnHit(int damage, string by) => Log.Add($"Hit {damage} by {by}");
    }

    private sealed class TwoMethods : ComponentViewModelBase
    {
        [CommandBinding("Act")]
        public IActionCommand Command { get; } = new ActionCommand();
    }

    private sealed class TwoMethodsView : IView<TwoMethods>
    {
        public TwoMethods ViewModel => null!;

        public void Bind(TwoMethods viewModel)
        {
        }

        public void Act()
        {
        }

        public void Act(int number)
        {
        }
    }

    [Fact]
    public void A_bound_view_holds_all_values_and_follows_each_change_until_it_is_unbound()
    {
        var (view, model) = (new View(), new Model());
        var context = BindUtility.BindView(view, model);
        Assert.Empty(view.Log);
        context.Bind();
        // A class's own members come before those that it inherits.
        Assert.Equal(["Second 1", "Plain 5", "Last inherited"], view.Log);

        view.Log.Clear();
        model.Number.Value = 2;
        model.Number.Value = 2;
        model.Inherited.Value = "new";
        model.Plain = 6;
        model.Products.Add("coat");
        model.Products.Remove("old");
        model.Hit.Execute(3, "drone");
        Assert.Equal(["Second 2", "Last new", "Plain 6", "+coat", "-old", "Hit 3 by drone"], view.Log);

        view.Log.Clear();
        context.UnBind();
        model.Number.Value = 7;
        model.Plain = 8;
        model.Products.Clear();
        model.Hit.Execute(3, "drone");
        Assert.Empty(view.Log);
        context.Bind();
        Assert.Equal(["Second 7", "Plain 8", "Last new"], view.Log);
        context.Dispose();
        context.Bind();
        model.Number.Value = 1;
        Assert.Equal(3, view.Log.Count);
    }

    [Fact]
    public void A_command_that_fits_several_methods_is_an_error() =>
        Assert.Throws<AmbiguousMatchException>(() => BindUtility.BindView(new TwoMethodsView(), new TwoMethods()));
}
