using Skyline.Ui.Framework.ViewBinding;

namespace Skyline.Tests.Ui.Framework;

public class CommandTests
{
    private sealed class Nameless : BaseCommand
    {
        protected override string EventName => "OnNothing";
    }

    [Fact]
    public void Listeners_are_held_once_and_run_in_the_order_of_their_last_adding()
    {
        var log = "";
        void A(int number) => log += $"a{number}";
        void B(int number) => log += $"b{number}";
        var command = new NotifyCommand<int>();
        command.Execute(0);
        command.AddListener(A);
        command.AddListener(B);
        command.AddListener(A);
        command.Execute(1);
        command.RemoveListener(A);
        command.Execute(2);
        Assert.Equal("b1a1b2", log);
    }

    [Fact]
    public void A_listener_that_removes_itself_is_still_called_in_that_run()
    {
        var log = "";
        var command = new ActionCommand();
        void Once()
        {
            command.RemoveListener(Once);
            command.AddListener(() => log += "new");
            log += "once";
        }

        command.AddListener(Once);
        command.AddListener(() => log += "last");
        command.Execute();
        Assert.Equal("oncelast", log);
        command.Execute();
        Assert.Equal("oncelastlastnew", log);
    }

    [Fact]
    public void A_command_without_its_event_can_not_be_made() =>
        Assert.Equal("Can't find event(OnNothing in Nameless)", Assert.Throws<NotFoundEventException>(() => new Nameless()).Message);
}
